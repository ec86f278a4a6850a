import { useAnalyticsContext } from '@libs/observability/analytics/AnalyticsProvider';
import { useTrackEvent } from '@libs/observability/analytics/useTrackEvent';
import { TOP_LAYER } from '../analytics/analyticsValues';
import type { Selection } from './selectionState';
import { isMealOf } from './selectors';

/** A product of the week's menu, with the recipe behind it. */
interface MenuProduct {
  id: string;
  product: { id: string };
}

const describeLines = (cart: Selection, menuProducts: MenuProduct[]) => {
  const recipeIds = new Map(menuProducts.map(({ id, product }) => [id, product.id]));
  return Object.fromEntries(
    cart.selections.flatMap((line, index) => [
      [`recipe_id_${index + 1}`, recipeIds.get(line.id) ?? ''],
      [`Quantity_${index + 1}`, line.quantity],
      [`food_item_type_${index + 1}`, isMealOf(cart, line) ? 'CORE_ITEM' : 'MARKET_ITEM'],
    ]),
  );
};

export const useMealSelectionTracking = () => {
  const { data } = useAnalyticsContext();
  const trackEvent = useTrackEvent();

  return {
    /** Tells what is in a box that was just saved. */
    trackFoodItemSave: (cart: Selection, menuProducts: MenuProduct[] = []) =>
      trackEvent(
        {
          eventName: 'OrderFinalised_FoodItemSaved',
          eventCategory: 'foodItem',
          eventAction: `Save|[${data.defaultParams?.screenName}]`,
          eventLabel: `${data.parameters?.qvWeek}|${data.parameters?.plan_id}`,
        },
        { top_layer: TOP_LAYER.PRODUCT_CUSTOMIZATION, ...describeLines(cart, menuProducts) },
      ),
  };
};
