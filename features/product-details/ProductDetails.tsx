/*
 * Turns the route's parameters into a product screen, wrapped in a screen provider and analytics.
 * The parameters split in two: those that decide what is shown, and the origin, which only feeds
 * analytics. Unless the opening is view-only, the delivery goes to the hook that keeps its week
 * open and to a selection listener beside the screen, and also to the cart setup while there is no
 * box. An opening without a product id renders nothing and leads back.
 */
import { DefaultScreenProvider } from '@app/error-boundary/DefaultScreenProvider';
import { Tribe } from '@libs/observability/analytics/analyticsEvents';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { AddonSubscriptionModal } from '@shop/add-on-subscription/AddonSubscriptionModal';
import { AnalyticsWrapper } from '@shop/analytics/AnalyticsWrapper';
import { EMPTY_VALUES, SCREEN_NAME, TOP_LAYER } from '@shop/analytics/analyticsValues';
import { useKeepWeekOpen } from '@shop/deliveries/useKeepWeekOpen';
import { FloatingStoreButton } from '@shop/floating-store-button/FloatingStoreButton';
import type { StoreStackParamsList } from '@shop/navigation/StoreStackParamsList';
import { StoreStackRoutes } from '@shop/navigation/storeStackRoutes';
import { MealSelectionListener } from '@shop/selection/MealSelectionListener';
import { createHasBoxSelector } from '@shop/selection/selectors';
import { useCartSetup } from '@shop/selection/useCartSetup';
import { useMealSelection } from '@shop/selection/useMealSelection';
import { isSelectedWeekSkipped, useStorefrontStore } from '@shop/storefront/useStorefrontStore';
import { useEffect } from 'react';
import { ProductDetailsScreen } from './ProductDetailsScreen';

/**
 * Stands outside the component so that the wrapper gets the same object on each render.
 */
const defaultParams = { tribe: Tribe.ShoppingExperience, screenName: SCREEN_NAME.PRODUCT_DETAILS };

type Props = NativeStackScreenProps<StoreStackParamsList, StoreStackRoutes.ProductDetails>;

export const ProductDetails = ({ navigation, route: { params } }: Props) => {
  // A host may open the route without saying what to show.
  const {
    productId,
    planId,
    deliveryId = '',
    viewOnly = false,
    position,
    source,
    widgetSource,
    ...origin
  } = params ?? {};
  const { category, subcategory, filters, categoryPosition = 1 } = origin;
  // The week selected in the storefront wins; the route's delivery stands in while none is
  // selected. Only the add-on modal gets this week, whereas analytics and the selection work with
  // the delivery itself.
  const week = useStorefrontStore(({ selectedWeekId }) => selectedWeekId) ?? deliveryId;
  const isSkipped = useStorefrontStore(isSelectedWeekSkipped);
  useKeepWeekOpen(viewOnly ? undefined : deliveryId);
  // A host or a link may open a product by itself.
  const hasBox = useMealSelection(createHasBoxSelector(deliveryId));
  // A view-only opening or an existing box withholds the delivery rather than skipping the call,
  // since hooks must run on every render.
  useCartSetup({ weekId: viewOnly || hasBox ? '' : deliveryId });

  // An empty id counts as missing, just like an undefined one. Navigating is a side effect, so it
  // waits until after the render, which yields null in the meantime.
  useEffect(() => {
    if (productId) return;
    console.warn('[ProductDetails] Opened without a productId');
    navigation.goBack();
  }, [productId, navigation]);
  if (!productId) return null;

  // The key remounts the screen when the product changes, so no component state below it passes
  // from one product to the next. An empty filter list is reported as no filters, and a blank
  // delivery becomes an undefined week.
  return (
    <DefaultScreenProvider moduleType="screen" moduleName="product_details" squad="storefront">
      <AnalyticsWrapper
        week={deliveryId || undefined}
        defaultParams={defaultParams}
        parameters={{
          top_layer: TOP_LAYER.NO_POPUP,
          recipe_position: position,
          ui_element: source,
          widget_selected_from: widgetSource ?? EMPTY_VALUES.NO_WIDGET,
          food_category_selected_from: category ?? EMPTY_VALUES.NO_CATEGORY,
          food_subcategory_selected_from: subcategory ?? EMPTY_VALUES.NO_SUBCATEGORY,
          filters_selected_from: filters?.length ? filters : EMPTY_VALUES.NO_FILTERS,
          position_of_category: categoryPosition,
        }}
      >
        <ProductDetailsScreen
          key={productId}
          id={productId}
          planId={planId}
          deliveryId={deliveryId}
          viewOnly={viewOnly}
          trackingParams={{ recipePosition: position, widgetName: widgetSource, source }}
          variant={isSkipped ? 'PAUSED' : 'EDIT'}
          pausedFooter={isSkipped ? <FloatingStoreButton screen={StoreStackRoutes.ProductDetails} /> : undefined}
        />
        <AddonSubscriptionModal week={week} />
        {!viewOnly && <MealSelectionListener deliveryId={deliveryId} />}
      </AnalyticsWrapper>
    </DefaultScreenProvider>
  );
};
