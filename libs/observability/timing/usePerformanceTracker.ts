/*
 * Mirrors the host's performance trace on a span. The returned functions share one ref:
 * `startTrace` fills it, `stopTrace` ends the span and clears it, and the other two write
 * attributes to it in between. With no span open, only the host is told.
 */
import type { HostModules } from '@bridge/hostContract';
import { tellModule } from '@bridge/hostModule';
import type { Attributes, AttributeValue, Span } from '@opentelemetry/api';
import { useMemo, useRef } from 'react';
import { useTracer } from '../useTracer';

interface Options {
  /**
   * Leaving out the options altogether turns spans on, while an object without this field, such as
   * `{}`, turns them off.
   */
  useOTEL?: boolean;
}

const tellTracker = (call: (tracker: HostModules['SharedModulesPerformanceTracker']) => void) =>
  tellModule('SharedModulesPerformanceTracker', call);

/** Times one thing twice at once: in the host's performance trace and in a span of that name. */
export const usePerformanceTracker = (
  spanKey: string,
  traceName: string,
  { useOTEL = false }: Options = { useOTEL: true },
) => {
  const { startSpan } = useTracer(traceName);
  const openSpan = useRef<Span | undefined>(undefined);

  return useMemo(
    () => ({
      startTrace: () => {
        tellTracker((tracker) => tracker.start(traceName));
        if (!useOTEL) return;
        openSpan.current = startSpan(spanKey, traceName, { attributes: { event_type: 'performance_tracker' } });
      },
      stopTrace: () => {
        tellTracker((tracker) => tracker.stop(traceName));
        openSpan.current?.end();
        // Clearing the ref keeps a second stop from ending the span again, though the host still
        // hears of it.
        openSpan.current = undefined;
      },
      recordUserInfo: (userInfo: Record<string, AttributeValue | undefined>) => {
        tellTracker((tracker) => tracker.record({ traceName, userInfo }));
        openSpan.current?.setAttributes(userInfo as Attributes);
      },
      incrementMetric: ({ metricName, value }: { metricName: string; value: number }) => {
        tellTracker((tracker) => tracker.incrementMetric({ traceName, metricName, value }));
        openSpan.current?.setAttribute(metricName, value);
      },
    }),
    [spanKey, startSpan, traceName, useOTEL],
  );
};
