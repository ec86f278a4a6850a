/*
 * Returns a function that reports a product being marked or unmarked as a favourite. The week, the
 * position and the default top layer come from the analytics scope, the plan type from the brand,
 * and the screen from an override or the current route. It only reports: the favourite itself is
 * not changed here.
 */
import { AppConfigDataAccess } from '@bridge/repositories/appConfig';
import { getCategories } from '@libs/brand-variants/brandCategoryMap';
import { useAnalyticsContext } from '@libs/observability/analytics/AnalyticsProvider';
import { useTrackEvent } from '@libs/observability/analytics/useTrackEvent';
import { SCREEN_NAME } from '../analytics/analyticsValues';
import { useGetRouteName } from '../analytics/useGetRouteName';
import { StoreStackRoutes } from '../navigation/storeStackRoutes';

interface Options {
  /** The product's own id, not that of the shoppable one. */
  recipeId: string;
  /** Override the route's name and the top layer of the surrounding analytics scope. */
  screenName?: string;
  topLayer?: string;
}

export const useProductFavoriteTracking = ({ recipeId, screenName, topLayer }: Options) => {
  const { parameters = {} } = useAnalyticsContext().data;
  // Without a brand no plan type is sent; with one, it is the first of the brand's categories.
  const { data: brand } = AppConfigDataAccess.queries.useBrandState();
  const getRouteName = useGetRouteName();
  const trackEvent = useTrackEvent();

  const trackRecipeFavorite = (isFavorite: boolean) => {
    // An empty screenName falls through to the route's name here, whereas topLayer is tested with
    // ??, so an empty string there still replaces the scope's value.
    const screen = screenName || getRouteName() || SCREEN_NAME.UNKNOWN;
    const week = parameters.qvWeek as string;
    // The storefront's route name is swapped for SCREEN_NAME.STORE after the override was applied,
    // so a screenName equal to that route is swapped too.
    trackEvent(
      {
        eventName: 'ShoppingActions_RecipeFavorite',
        eventCategory: 'RateFoodItem',
        eventAction: isFavorite ? 'favorite' : 'unfavorite',
        eventLabel: week,
        screenName: screen === StoreStackRoutes.Storefront ? SCREEN_NAME.STORE : screen,
      },
      {
        qv_week: week,
        plan_type: brand && getCategories(brand)[0],
        top_layer: topLayer ?? parameters.top_layer,
        recipe_id: recipeId,
        recipe_position: parameters.recipe_position,
      },
    );
  };
  return { trackRecipeFavorite };
};
