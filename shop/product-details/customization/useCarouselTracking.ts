/*
 * Builds the events for swiping the variations, pressing a variation and selecting an add-on. The
 * ids come from the surrounding product data and a plan query, and the functions returned close
 * over the values of the current render. A caller that keeps one of them across renders would
 * therefore send old ids.
 */
import { useScreenName } from '@app/navigation/useScreenName';
import { PlanDataAccess } from '@bridge/repositories/plan';
import { Tribe } from '@libs/observability/analytics/analyticsEvents';
import { useTrackEvent } from '@libs/observability/analytics/useTrackEvent';
import { TOP_LAYER } from '../../analytics/analyticsValues';
import { useData } from '../data/DataProvider';
import { getBaseRecipeId } from './baseVariation';

const { PRODUCT_CUSTOMIZATION, PRODUCT_DETAILS, NO_POPUP } = TOP_LAYER;

/** The analytics events of the two carousels. Each event's label has the ids in another order. */
export const useCarouselTracking = () => {
  // The swipe's label uses this subscriptionId, whereas the labels of the other two events use
  // planSubscriptionId from the query.
  const { productDetails, deliveryId, subscriptionId, trackingParams } = useData();
  // Undefined until the query has data. In a label, join turns it into an empty part: ['w1',
  // 'tofu', undefined] becomes "w1|tofu|".
  const { data: planSubscriptionId } = PlanDataAccess.queries.useSubscriptionId();
  // Calls useScreenName during render, since a hook can't be called later from within an event
  // handler.
  const scope = { tribe: Tribe.ShoppingExperience, screenName: useScreenName() };
  const trackEvent = useTrackEvent();

  const { topLayer } = trackingParams;
  // Anything but the customization layer is reported under the product details category, while
  // top_layer still carries the actual layer.
  const eventCategory = topLayer === PRODUCT_CUSTOMIZATION ? topLayer : PRODUCT_DETAILS;
  // Prefers the default variation, so that the base stays the same when productDetails holds
  // another variation of the meal. A product without one stands for itself.
  const baseRecipeId = getBaseRecipeId(productDetails?.customization) ?? productDetails?.product.id ?? '';

  const trackCarouselSwipe = () => {
    if (!productDetails?.id) return;
    // Unlike eventCategory above, this passes on whichever layer is set, and uses it for both the
    // category and top_layer.
    const layer = topLayer || PRODUCT_DETAILS;
    trackEvent(
      {
        ...scope,
        eventName: 'SelectMeals_CustomizationCarouselSwipe',
        eventAction: 'RecipeCarouselSwipe',
        eventCategory: layer,
        eventLabel: [deliveryId, productDetails.id, subscriptionId].join('|'),
      },
      { recipe_id: productDetails.id, top_layer: layer },
    );
  };

  const trackCustomizationCarouselClick = (variationId: string) =>
    trackEvent(
      {
        ...scope,
        eventName: 'SelectMeals_CustomizationCarouselClick',
        eventAction: 'RecipeCarouselClick',
        eventCategory,
        eventLabel: [deliveryId, variationId, planSubscriptionId].join('|'),
      },
      { base_recipe_id: baseRecipeId, customized_recipe_id: variationId, top_layer: topLayer ?? NO_POPUP },
    );

  const trackAddonPairingCarouselSelect = (addOnId: string) =>
    trackEvent(
      {
        ...scope,
        eventName: 'SelectMeals_AddonPairingCarouselSelect',
        eventAction: 'AddonsCarouselSelect',
        eventCategory,
        eventLabel: [planSubscriptionId, deliveryId, addOnId].join('|'),
      },
      { parent_recipe_id: baseRecipeId, customized_recipe_id: addOnId, top_layer: topLayer ?? NO_POPUP },
    );

  return { trackCarouselSwipe, trackCustomizationCarouselClick, trackAddonPairingCarouselSelect };
};
