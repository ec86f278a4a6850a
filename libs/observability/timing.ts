import type { HostModules } from '@bridge/hostContract';
import { tellModule } from '@bridge/hostModule';
import type { Attributes, AttributeValue, Span } from '@opentelemetry/api';
import { useLayoutEffect, useMemo, useRef } from 'react';
import { afterInteractions } from '../afterInteractions';
import { useTracer } from './useTracer';

interface Options {
  useOTEL?: boolean;
}

const tellTracker = (call: (tracker: HostModules['SharedModulesPerformanceTracker']) => void) =>
  tellModule('SharedModulesPerformanceTracker', call);

/** Times something in the host's performance trace and, at the same time, in a span of that name. */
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

interface ScreenTiming {
  traceName: string;
  autoStart?: boolean;
}

/** From mounting until the screen has finished its pending work and answers to a touch. */
export const useTimeToInteractivity = ({ traceName, autoStart = true }: ScreenTiming) => {
  const { startTrace, stopTrace } = usePerformanceTracker('ui_interaction_screen_tti', traceName);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a screen is timed once, when it mounts
  useLayoutEffect(() => {
    if (autoStart) startTrace();
    return afterInteractions(stopTrace);
  }, []);
};

/** From mounting until the first layout of the screen's outermost view, which takes the callback as its `onLayout`. */
export const useTimeToRender = ({ traceName, autoStart = true }: ScreenTiming) => {
  const { startTrace, stopTrace } = usePerformanceTracker('ui_rendering_screen_ttr', traceName);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a screen is timed once, when it mounts
  useLayoutEffect(() => {
    if (autoStart) startTrace();
  }, []);

  return { measureTTROnLayout: () => stopTrace() };
};
