import { StoreStackRoutes } from '@app/navigation/storeStackRoutes';
import type { StorefrontParams } from './StoreStackParamsList';
import type { StoreNavigation } from './useStoreNavigation';

/**
 * Goes back to the storefront that lies below, or opens one where there is none. A plain `navigate` would mount a second
 * one on top, and every change of the box would be saved twice.
 */
export const returnToStorefront = (navigation: Pick<StoreNavigation, 'navigate'>, params?: StorefrontParams) =>
  navigation.navigate(StoreStackRoutes.Storefront, params, { pop: true, merge: true });
