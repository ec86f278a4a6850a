/*
 * Measures how long a page takes to load and writes a span at the start and at the end. The start
 * time is kept in a ref between the two calls, so it survives a new render without causing one.
 */
import { useTracer } from '@libs/observability/useTracer';
import { SPAN_KEYS } from '@libs/tracing/spanKeys';
import { useRef } from 'react';
import type { WebViewErrorEvent, WebViewNavigationEvent } from 'react-native-webview/lib/WebViewTypes';

/** Marks when a page starts to load and when it has loaded, or failed to. */
export const useWebviewTracing = () => {
  const { createEventSpan } = useTracer();
  const startedAt = useRef<number | undefined>(undefined);

  return {
    startTrace: ({ nativeEvent: { title, url } }: WebViewNavigationEvent) => {
      const startTime = performance.now();
      startedAt.current = startTime;
      createEventSpan(SPAN_KEYS.WEBVIEW_LOAD_START, 'webview_load_start', { startTime, title, url });
    },

    stopTrace: ({ type, nativeEvent }: WebViewNavigationEvent | WebViewErrorEvent) => {
      const startTime = startedAt.current;
      // An end without a start is ignored. Clearing the time keeps a second end of the same load
      // from writing another span.
      if (startTime === undefined) return;
      startedAt.current = undefined;
      const { title, url } = nativeEvent;
      // Only some events carry a description; without one the attribute is left out.
      const description = 'description' in nativeEvent && nativeEvent.description;
      createEventSpan(SPAN_KEYS.WEBVIEW_LOAD_END, 'webview_load_end', {
        startTime,
        duration: performance.now() - startTime,
        type,
        title,
        url,
        ...(description && { description }),
      });
    },
  };
};
