import { useScreenName } from '@app/navigation/useScreenName';
import { useAnalyticsContext } from '@libs/observability/analytics/AnalyticsProvider';
import { Tribe } from '@libs/observability/analytics/analyticsEvents';
import { useTrackEvent } from '@libs/observability/analytics/useTrackEvent';
import type { AddonSubscriptionEventType } from './addonSubscriptionEvents';

interface Subject {
  /** The id of the add-on itself, not of its offer in the week's menu. */
  recipeId?: string;
  productSku?: string;
  /** The week; without one, that of the shopping screen. */
  deliveryId?: string;
}

const toText = (value: unknown) => (value ? String(value) : '');

/** Sends the analytics events about one add-on's subscription. Missing values are sent as empty texts. */
export const useAddonSubscriptionTracking = ({ recipeId = '', productSku = '', ...subject }: Subject) => {
  const screenName = useScreenName();
  const { parameters = {} } = useAnalyticsContext().data;
  const trackEvent = useTrackEvent();

  const subscriptionId = toText(parameters.subscriptionId);
  const deliveryId = subject.deliveryId ?? toText(parameters.qvWeek);

  return ({ eventName, eventAction, extraParameters }: AddonSubscriptionEventType) =>
    trackEvent(
      {
        eventName,
        eventAction,
        eventCategory: 'editAddOns',
        eventLabel: [subscriptionId, deliveryId, productSku, recipeId].join('|'),
        screenName,
        tribe: Tribe.ShoppingExperience,
      },
      {
        delivery_id: deliveryId,
        subscription_id: subscriptionId,
        recipe_id: recipeId,
        addonType: toText(parameters.food_category_selected_from),
        SKU: productSku,
        qvWeek: deliveryId,
        ...extraParameters,
      },
    );
};
