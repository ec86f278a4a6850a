import { AppConfigDataAccess } from '@bridge/repositories/appConfig';
import type { ShoppableProductDetailsFragment } from '@graphql';
import { useTrackEvent } from '@libs/observability/analytics/useTrackEvent';
import { TOP_LAYER } from '../../analytics/analyticsValues';
import { type DetailsVariant, useData } from '../data/DataProvider';

const deliveryStates: Partial<Record<string, string>> = { EDIT: 'BEFORE_CUT_OFF', PAUSED: 'PAUSED' };

const getDeliveryState = (variant: DetailsVariant) => deliveryStates[variant] ?? 'UNKNOWN';

/** What analytics events call a meal and an add-on. */
export const getFoodItemType = (shown: ShoppableProductDetailsFragment | undefined) =>
  shown?.isAddon ? 'MARKET_ITEM' : 'CORE_ITEM';

export const getWeekEditability = (variant: DetailsVariant) => (variant === 'EDIT' ? 'editable' : 'non-editable');

/** The events of a product's details: their opening, which is called a preview there, and their sections. */
export const useRecipePreviewTracking = () => {
  const { productDetails, deliveryId, subscriptionId, variant, trackingParams } = useData();
  const { data: brand } = AppConfigDataAccess.queries.useBrandState();
  const trackEvent = useTrackEvent();

  const describeProduct = (shown: ShoppableProductDetailsFragment) => ({
    recipe_id: shown.product.id,
    food_item_type: getFoodItemType(shown),
    delivery_state: getDeliveryState(variant),
    week_editable: getWeekEditability(variant),
  });

  const trackOpenProductDetails = () => {
    if (!productDetails) return;
    const event = {
      eventName: 'ShoppingActionsFoodItem_RecipePreview',
      eventCategory: 'Recipe Preview',
      eventAction: 'RecipePreview|Click',
      eventLabel: `${deliveryId}|${subscriptionId}`,
    };
    trackEvent(event, {
      ...event,
      ...describeProduct(productDetails),
      brand,
      event_category: event.eventCategory,
      event_action: event.eventAction,
      event_label: event.eventLabel,
      recipe_position: trackingParams.recipePosition,
      ui_element: trackingParams.source,
      widget: trackingParams.widgetName,
    });
  };

  /** The event names the section by its headline, in the customer's language. */
  const trackToggleSection = (section: string, isExpanded: boolean) => {
    if (!productDetails) return;
    const action = isExpanded ? 'Expand' : 'Collapse';
    const event = {
      eventName: 'ShoppingActionsProductDetails_Section',
      eventCategory: 'ProductDetails',
      eventAction: `Click|${action}|${section}`,
      eventLabel: `${deliveryId}|${subscriptionId}|${productDetails.product.id}`,
    };
    trackEvent(event, {
      ...describeProduct(productDetails),
      top_layer: TOP_LAYER.PRODUCT_DETAILS,
      Section: section,
      section_action: action,
    });
  };

  return { trackOpenProductDetails, trackToggleSection };
};
