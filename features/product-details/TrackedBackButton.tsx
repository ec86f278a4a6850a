/*
 * Builds the analytics event for closing the product preview from the DataProvider's values and
 * the current screen name, and hands it to the back button as its callback.
 */
import { useScreenName } from '@app/navigation/useScreenName';
import { useTrackEvent } from '@libs/observability/analytics/useTrackEvent';
import { TOP_LAYER } from '@shop/analytics/analyticsValues';
import { useData } from '@shop/product-details/data/DataProvider';
import { BackButton } from '@shop/product-details/sections/BackButton';
import { getFoodItemType, getWeekEditability } from '@shop/product-details/sections/useRecipePreviewTracking';

/** Reports that the customer leaves, then goes back. */
export const TrackedBackButton = () => {
  const { subscriptionId, deliveryId, productDetails, variant } = useData();
  const screenName = useScreenName();
  const trackEvent = useTrackEvent();
  // Falls back to an empty text, so the button can still report when there are no product details.
  const recipeId = productDetails?.product.id ?? '';

  // The label joins three ids in a fixed order, for instance 's1|d2|r3'. A missing id leaves its
  // place empty but keeps the separators, so the positions stay the same.
  const trackGoBack = () =>
    trackEvent(
      {
        eventName: 'SelectMeals_RecipePreviewClose',
        eventCategory: 'Recipe Preview',
        eventAction: 'Close',
        eventLabel: [subscriptionId, deliveryId, recipeId].join('|'),
        screenName,
      },
      {
        recipe_id: recipeId,
        food_item_type: getFoodItemType(productDetails),
        top_layer: TOP_LAYER.PRODUCT_DETAILS,
        // Of a skipped week too.
        delivery_state: 'BEFORE_CUT_OFF',
        week_editable: getWeekEditability(variant),
      },
    );

  return <BackButton onGoBack={trackGoBack} />;
};
