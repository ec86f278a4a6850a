import { useAnalyticsContext } from '@libs/observability/analytics/AnalyticsProvider';
import { useTrackEvent } from '@libs/observability/analytics/useTrackEvent';
import { SCREEN_NAME } from '../analytics/analyticsValues';

/** What customers do with the question whether to discard their changes. */
export const useTracking = () => {
  const { qvWeek = '', customer_id = '' } = useAnalyticsContext().data.parameters ?? {};
  const trackEvent = useTrackEvent();

  return {
    trackShoppingActionsHeaderCancel: (kind: 'display' | 'keepEditing' | 'close') =>
      trackEvent(
        {
          eventName: 'ShoppingActionsHeader_Cancel',
          eventCategory: 'StorefrontHeader',
          eventAction: `exitMealChoice|popUp|${kind}`,
          eventLabel: String(qvWeek),
          screenName: SCREEN_NAME.STORE,
        },
        { delivery_state: 'BEFORE_CUT_OFF' },
      ),
    trackShoppingActionsHeaderDiscard: () =>
      trackEvent({
        eventName: 'ShoppingActionsHeader_Discard',
        eventCategory: 'cancelMealChoice',
        eventAction: 'cancel',
        eventLabel: `${qvWeek}|${customer_id}`,
        screenName: SCREEN_NAME.STORE,
      }),
  };
};
