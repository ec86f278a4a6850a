/*
 * Sends analytics events when a product is selected and when its quantity changes. The hook reads
 * the surrounding analytics scope while rendering, and the two functions it returns combine those
 * parameters with the product they are given and with the route name at the time of the call.
 * Missing parameters lead to a console warning, but the event is sent all the same.
 */
import { useAnalyticsContext } from '@libs/observability/analytics/AnalyticsProvider';
import type { AnalyticsParameters } from '@libs/observability/analytics/analyticsEvents';
import { useTrackEvent } from '@libs/observability/analytics/useTrackEvent';
import { SCREEN_NAME } from '../analytics/analyticsValues';
import { useGetRouteName } from '../analytics/useGetRouteName';

/** The part of a product that analytics events need. */
export interface ProductDetails {
  isAddon: boolean;
  product: { id: string };
}

const getFoodItemType = ({ isAddon }: ProductDetails) => (isAddon ? 'MARKET_ITEM' : 'CORE_ITEM');

/**
 * The names are the keys that are looked up, while the text is only the wording of the warning, so
 * the two must be kept in step by hand.
 */
const warnOfMissing = (parameters: AnalyticsParameters, names: readonly string[], text: string) => {
  if (!names.every((name) => parameters[name])) console.warn(`${text} are required in parameters`);
};

/** Reports what a customer puts into the box, and each step up or down after that. */
export const useFoodSelectionTracking = () => {
  // Without parameters in the scope, the empty object keeps the destructuring below from throwing.
  const { parameters = {} } = useAnalyticsContext().data;
  const { qvWeek, plan_id, recipe_position, ui_element } = parameters;
  const getRouteName = useGetRouteName();
  const trackEvent = useTrackEvent();

  const trackFoodSelection = ({ productDetails }: { productDetails: ProductDetails }) => {
    warnOfMissing(
      parameters,
      ['qvWeek', 'plan_id', 'recipe_position', 'ui_element'],
      'qvWeek, planId, recipePosition, and uiElement',
    );
    const screenName = getRouteName() ?? SCREEN_NAME.UNKNOWN;
    const foodItemType = getFoodItemType(productDetails);
    // For an add-on on a screen named 'Menu' this gives 'foodItem|MARKET_ITEM|Menu'.
    const eventCategory = ['foodItem', foodItemType, screenName].join('|');
    const eventAction = ['select', ui_element].join('|');
    // join writes undefined as nothing but keeps the separator: without a week, product 'p1' gives
    // '|p1', so the id stays in second place.
    const eventLabel = [qvWeek, productDetails.product.id].join('|');
    trackEvent(
      { eventName: 'ShoppingActionsFoodItem_Select', eventCategory, eventAction, eventLabel, screenName },
      {
        event_category: eventCategory,
        event_action: eventAction,
        event_label: eventLabel,
        recipe_id: productDetails.product.id,
        recipe_position,
        ui_element,
        food_item_type: foodItemType,
      },
    );
  };

  const trackFoodQuantityChange = ({
    productDetails,
    changeType,
  }: {
    productDetails: ProductDetails;
    changeType: 'Add' | 'Remove';
  }) => {
    warnOfMissing(parameters, ['qvWeek', 'plan_id'], 'qvWeek and planId');
    const eventCategory = 'foodItem|MultipleUp';
    // Unlike the label of a selection, this one has a third part, the plan.
    const eventLabel = [qvWeek, productDetails.product.id, plan_id].join('|');
    // The two actions differ: eventAction is the same for both directions, while event_action in
    // the payload tells them apart as 'Click|Add' or 'Click|Remove'.
    trackEvent(
      {
        eventName: 'ShoppingActions_ChangeQuantity',
        eventCategory,
        eventAction: 'ChangeQuantity',
        eventLabel,
        screenName: getRouteName() ?? SCREEN_NAME.UNKNOWN,
      },
      {
        event_category: eventCategory,
        event_action: `Click|${changeType}`,
        event_label: eventLabel,
        change_type: changeType,
        food_item_type: getFoodItemType(productDetails),
        recipe_id: productDetails.product.id,
      },
    );
  };

  return { trackFoodSelection, trackFoodQuantityChange };
};
