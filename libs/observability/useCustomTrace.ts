import type { Attributes, Span, SpanOptions } from '@opentelemetry/api';
import { useCallback, useEffect, useRef } from 'react';
import { getReadableSpanName } from './getReadableSpanName';
import { useTracer } from './useTracer';

/** One open span at a time: starting again, or unmounting, ends the one before. */
export const useCustomTrace = (key: string) => {
  const { startSpan } = useTracer();
  const openSpan = useRef<Span | undefined>(undefined);

  const end = useCallback((attributes?: Attributes) => {
    if (attributes) openSpan.current?.setAttributes(attributes);
    openSpan.current?.end();
    openSpan.current = undefined;
  }, []);

  const start = useCallback(
    (attributes?: Attributes, options?: SpanOptions) => {
      end();
      const span = startSpan(key, getReadableSpanName(key), options);
      if (attributes) span.setAttributes(attributes);
      openSpan.current = span;
      return span;
    },
    [end, key, startSpan],
  );

  useEffect(() => () => end(), [end]);

  return [start, end] as const;
};
