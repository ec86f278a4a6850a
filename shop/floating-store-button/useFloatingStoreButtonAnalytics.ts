import { SystemCountry } from '@bridge/countries';
import { AppConfigDataAccess } from '@bridge/repositories/appConfig';
import { Tribe } from '@libs/observability/analytics/analyticsEvents';
import { useTrackEvent } from '@libs/observability/analytics/useTrackEvent';
import { StoreStackRoutes } from '../navigation/storeStackRoutes';
import type { FloatingStoreButtonScreen } from './useFloatingStoreButtonConfiguration';

const { Storefront, Upsell, Cart, ProductDetails } = StoreStackRoutes;

const places: Record<FloatingStoreButtonScreen, { module: string; screenName: string }> = {
  [Storefront]: { module: 'store', screenName: 'STOREFRONT' },
  [Upsell]: { module: 'store', screenName: 'STOREFRONT' },
  [Cart]: { module: 'cart', screenName: 'CART' },
  [ProductDetails]: { module: 'product-details', screenName: 'PRODUCT_DETAILS' },
};

export const useFloatingStoreButtonAnalytics = (screen: FloatingStoreButtonScreen, weekId = '') => {
  const trackEvent = useTrackEvent();
  const { data: appConfig } = AppConfigDataAccess.queries.useAppConfigState();

  const trackCTAClick = (isSelectionChanged: boolean) => {
    const { module, screenName } = places[screen];
    trackEvent(
      {
        eventName: 'ShoppingActions_MainCTAClick',
        eventCategory: 'ShoppingActions',
        eventAction: 'CTAClick',
        eventLabel: `${weekId}|${module}`,
        screenName,
        tribe: Tribe.CustomerOrderManagement,
      },
      {
        brand: appConfig?.brand,
        display_module: module,
        qv_week: weekId,
        is_selection_changed: isSelectionChanged,
      },
    );
  };

  const trackOrderSummaryMainCtaClicked = (previousRoute?: string) =>
    trackEvent(
      {
        eventName: 'OrderSummary_MainCtaClicked',
        eventCategory: 'editableOrderSummary',
        eventAction: 'mainCtaClicked',
        eventLabel: `${weekId}|Pre-cutoff|${previousRoute === Upsell ? 'Step2' : 'Step1'}`,
      },
      { cutoff_info: 'pre-cutoff', shop_country: appConfig?.country ?? SystemCountry.US },
    );

  return { trackCTAClick, trackOrderSummaryMainCtaClicked };
};
