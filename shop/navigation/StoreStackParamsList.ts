import type { StoreStackRoutes } from './storeStackRoutes';

interface LinkedParams {
  /** The parameters came with a link. */
  isDeepLink?: boolean;
  voucherApplied?: boolean;
  /** What to tell the customer about the link's voucher. */
  voucherMessage?: string;
}

/** What a customer came from, for the events of the screen. */
interface Origin {
  widgetSource?: string;
}

export interface StorefrontParams extends LinkedParams, Origin {
  categoryId?: string;
  preSelectedSubcategory?: string;
  selectedWeek?: string;
}

export interface ProductDetailsParams extends Origin {
  productId: string;
  planId?: string;
  /** The week of the delivery. */
  deliveryId?: string;
  /** Opened from a delivery that can only be looked at. */
  viewOnly?: boolean;
  /** Where the card stood in its list, from 1. */
  position?: number;
  source?: string;
  category?: string;
  subcategory?: string;
  filters?: string[];
  categoryPosition?: number;
}

export interface CartParams {
  planId?: string;
  /** The week of the delivery. */
  deliveryId: string;
}

interface PromotionParams extends Origin {
  /** The week of the delivery. */
  deliveryId?: string;
  planId?: string;
  categorySlug?: string;
}

export interface UpsellParams extends LinkedParams, Origin {
  weekId?: string;
  preSelectedSubcategory?: string;
  /** The route that the customer left for the add-ons. */
  sourceScreen?: string;
  hideNavBarOnStorefront?: boolean;
}

export interface OrderConfirmationParams {
  weekId: string;
}

/** The routes that the store's stack and the home's stack share, with what each takes. */
export type StoreStackParamsList = {
  [StoreStackRoutes.Storefront]: StorefrontParams | undefined;
  [StoreStackRoutes.ProductDetails]: ProductDetailsParams;
  [StoreStackRoutes.Cart]: CartParams;
  [StoreStackRoutes.Promotion]: PromotionParams | undefined;
  [StoreStackRoutes.Upsell]: UpsellParams | undefined;
  [StoreStackRoutes.OrderConfirmation]: OrderConfirmationParams;
};
