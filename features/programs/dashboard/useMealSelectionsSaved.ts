import type { WebViewProps } from '@app/web-view/WebView';
import { useTracer } from '@libs/observability/useTracer';
import { SPAN_KEYS } from '@libs/tracing/spanKeys';

/** What a page tells when the customer has saved a choice of meals. */
const readSavedSelection = (message: string) => {
  const { type, payload } = JSON.parse(message);
  return type === 'track' && payload?.event_name === 'SelectMeals_Submit' ? payload : undefined;
};

/** Traces what the page reports; the web view goes on to track it. */
export const useMealSelectionsSaved = () => {
  const { createEventSpan } = useTracer();

  const trackMealSelectionsSaved: WebViewProps['onMessageCallback'] = ({ nativeEvent }) => {
    try {
      const selection = readSavedSelection(nativeEvent.data);
      if (selection) createEventSpan(SPAN_KEYS.USER_ACTION, 'select_meals_submit', selection);
    } catch (error) {
      const reason = error instanceof Error ? error.message : String(error);
      createEventSpan(SPAN_KEYS.WEBVIEW_MESSAGE_ERROR, 'webview_error_message', { error: reason });
    }
    return { shouldContinue: true };
  };
  return trackMealSelectionsSaved;
};
