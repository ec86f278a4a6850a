/*
 * Offers a component one custom span as a pair of functions, titled after its key. The open span
 * lives in a ref, so starting and ending cause no render.
 */
import type { Attributes, Span, SpanOptions } from '@opentelemetry/api';
import { useCallback, useEffect, useRef } from 'react';
import { SPAN_DOMAIN_COMPONENTS } from '../tracing/spanKeys';
import { useTracer } from './useTracer';

const PREFIXES = Object.entries(SPAN_DOMAIN_COMPONENTS).flatMap(([domain, components]) =>
  components.map((component) => `${domain}_${component}_`),
);

/** "ui_interaction_select_product" reads "Select Product". */
export const getReadableSpanName = (key: string): string => {
  if (!key) return 'UNKNOWN';

  // Dots are replaced before the prefix search, so a dotted key matches the same prefixes as one
  // with underscores.
  const text = key.replaceAll('.', '_');
  const prefix = PREFIXES.find((candidate) => text.startsWith(candidate)) ?? '';
  const words = text.slice(prefix.length).split('_').filter(Boolean);
  return words.map((word) => `${word.charAt(0).toUpperCase()}${word.slice(1).toLowerCase()}`).join(' ') || key;
};

/** One open span at a time: starting again, or unmounting, ends the one before. */
export const useCustomTrace = (key: string) => {
  const { startSpan } = useTracer();
  const openSpan = useRef<Span | undefined>(undefined);

  const end = useCallback((attributes?: Attributes) => {
    // Attributes go on first, because a span takes no more once it has ended.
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

  // `end` keeps its identity, so this cleanup runs at unmount and not when the key changes.
  useEffect(() => () => end(), [end]);

  return [start, end] as const;
};
