/*
 * Turns load errors and posted messages of a page into analytics events, and load errors into
 * spans as well. Both handlers send their event through `track`, which adds the scope given to the
 * hook. A message passes the caller's callback first, is then parsed, and is tracked only if its
 * type asks for it. When a step fails, the failure itself is reported as a span.
 */
import {
  AnalyticsEventDestination,
  type AnalyticsParameters,
  type DefaultParams,
} from '@libs/observability/analytics/analyticsEvents';
import { useAnalyticsTracker } from '@libs/observability/analytics/useAnalyticsTracker';
import { useTracer } from '@libs/observability/useTracer';
import { maskText } from '@libs/tracing/maskAttributes';
import { SPAN_KEYS } from '@libs/tracing/spanKeys';
import type { Attributes } from '@opentelemetry/api';
import type { WebViewMessageEvent } from 'react-native-webview';
import type { WebViewErrorEvent } from 'react-native-webview/lib/WebViewTypes';
import { parseUrl } from './urls';

export type WebviewScope = Partial<Pick<DefaultParams, 'eventLabel' | 'tribe' | 'screenName'>>;

/** Called first with every message of the page; tells whether the web view goes on with its own handling. */
export type MessageCallback = (event: WebViewMessageEvent) => { shouldContinue: boolean };

const ERROR_EVENT = { eventName: 'Webview_error_event', eventCategory: 'WebviewError', eventAction: 'Error' };
const MESSAGE_EVENT = { eventName: 'Webview_message_event', eventCategory: 'WebviewMessage', eventAction: 'Message' };

/** Copying an error leaves its message out, which therefore is added. */
const toAttributes = (failure: unknown): Attributes => {
  // A thrown string or null has no properties to copy, so its text becomes the message.
  if (typeof failure !== 'object' || failure === null) return { message: String(failure) };
  return { ...(failure instanceof Error && { message: failure.message }), ...failure };
};

const readMessage = (text: string, url: string | undefined) => {
  // The default covers a payload that is absent but not one that is null, which is replaced by an
  // empty record below. Text that isn't JSON throws here and is caught in `onMessage`.
  const { type, payload = {} } = JSON.parse(text) as { type?: unknown; payload?: AnalyticsParameters | null };
  const path = parseUrl(url)?.pathname;
  const parameters = payload && path ? { ...payload, page_path: path } : (payload ?? {});
  return { isTracking: typeof type === 'string' && type.toLowerCase() === 'track', parameters };
};

const isTaken = (event: WebViewMessageEvent, callback: MessageCallback | undefined) =>
  callback !== undefined && !callback(event).shouldContinue;

/** Reports what goes wrong in a page and what the page wants tracked. Never throws: a page may post anything. */
export const useWebviewEvents = (scope: WebviewScope) => {
  const { trackAnalyticsEvent } = useAnalyticsTracker();
  const { createEventSpan } = useTracer();

  const track = (event: typeof ERROR_EVENT, parameters: AnalyticsParameters) =>
    trackAnalyticsEvent({
      defaultParams: { ...event, ...scope },
      destinations: [AnalyticsEventDestination.Firebase],
      parameters,
    });

  return {
    onError: async ({ nativeEvent: { code, description, url } }: WebViewErrorEvent) => {
      // The address may hold a token that signs the customer in.
      const parameters = { user_action: 'error', error_code: code, error_desc: description, url: maskText(url) };
      try {
        // Awaited before the span is made: if tracking fails, the span under the same key
        // describes that failure instead of the load error.
        await track(ERROR_EVENT, parameters);
        createEventSpan(SPAN_KEYS.WEBVIEW_LOADING_ERROR, 'webview_loading_error', parameters);
      } catch (failure) {
        createEventSpan(SPAN_KEYS.WEBVIEW_LOADING_ERROR, 'webview_error_message', toAttributes(failure));
      }
    },

    onMessage: async (event: WebViewMessageEvent, onMessageCallback?: MessageCallback) => {
      try {
        // Asked before parsing, so a caller can take messages that aren't JSON. It stands inside
        // the `try` because the callback may throw.
        if (isTaken(event, onMessageCallback)) return;
        const { isTracking, parameters } = readMessage(event.nativeEvent.data, event.nativeEvent.url);
        if (isTracking) await track(MESSAGE_EVENT, parameters);
      } catch (failure) {
        createEventSpan(SPAN_KEYS.WEBVIEW_MESSAGE_ERROR, 'webview_error_message', toAttributes(failure));
      }
    },
  };
};
