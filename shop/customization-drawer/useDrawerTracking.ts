import { useScreenName } from '@app/navigation/useScreenName';
import { useTrackEvent } from '@libs/observability/analytics/useTrackEvent';
import { SOURCE, TOP_LAYER } from '../analytics/analyticsValues';
import { getBaseVariation } from '../product-details/customization/baseVariation';
import { useData } from '../product-details/data/DataProvider';
import { getFoodItemType } from '../product-details/sections/useRecipePreviewTracking';

interface Choice {
  /** All ids are those of shoppable products. */
  baseId: string;
  chosenId: string;
  addOnIds: readonly string[];
}

/** What a customer made of a product, for events: another variation of it, add-ons to it, or both. */
export const describeChoice = ({ baseId, chosenId, addOnIds }: Choice) => {
  const hasVariation = chosenId !== '' && chosenId !== baseId;
  const hasAddOns = addOnIds.length > 0;
  const itemSelected = hasVariation ? 'Recipe Customization' : hasAddOns ? 'Add-on Pairing' : '';
  return {
    customized_recipe_id: [...addOnIds, ...(hasVariation ? [chosenId] : [])].join(','),
    item_selected: hasVariation && hasAddOns ? 'Both' : itemSelected,
  };
};

const CATEGORY = 'CustomizationDrawer';

export const useDrawerTracking = () => {
  const { productDetails, subscriptionId, deliveryId } = useData();
  const screenName = useScreenName();
  const trackEvent = useTrackEvent();

  const recipeId = productDetails?.product.id ?? '';
  const base = getBaseVariation(productDetails?.customization);
  const product = {
    food_item_type: getFoodItemType(productDetails),
    top_layer: TOP_LAYER.PRODUCT_CUSTOMIZATION,
  };

  const send = (name: string, action: string, parameters: object) => {
    const eventAction = `${CATEGORY}|${action}`;
    const eventLabel = [subscriptionId, deliveryId, recipeId].join('|');
    trackEvent(
      { eventName: `SelectMeals_${CATEGORY}${name}`, eventCategory: CATEGORY, eventAction, eventLabel, screenName },
      { event_category: CATEGORY, event_action: eventAction, event_label: eventLabel, ...product, ...parameters },
    );
  };

  return {
    trackCustomizationDrawerOpen: () => send('Display', 'Open', { recipe_id: recipeId }),
    trackCustomizationDrawerClose: () => send('Close', 'Close', { base_recipe_id: base?.product.id }),
    trackCustomizationDrawerCTAClick: (chosenId: string, addOnIds: readonly string[]) =>
      send('CTAClick', 'MainCTAClick', {
        base_recipe_id: base?.product.id,
        source: SOURCE.CUSTOMIZATION_DRAWER,
        ...describeChoice({ baseId: base?.id ?? productDetails?.id ?? '', chosenId, addOnIds }),
      }),
    trackCustomizationDrawerViewMeal: (productId: string) =>
      trackEvent(
        {
          eventName: `SelectMeals_${CATEGORY}ViewMeal`,
          eventCategory: CATEGORY,
          eventAction: `${CATEGORY}|ViewMeal`,
          eventLabel: [deliveryId, subscriptionId, productId].join('|'),
          screenName,
        },
        { base_recipe_id: base?.id, top_layer: product.top_layer, source: SOURCE.CUSTOMIZATION_DRAWER },
      ),
  };
};
