import { createModuleLinking, type LinkState, type ModuleLinking } from '@app/links/createModuleLinking';
import { createUuid } from '@libs/tracing/uuid';
import type { HomefrontParams } from '@shop/navigation/HomeStackParamsList';
import { HomeStackRoutes } from '@shop/navigation/homeStackRoutes';
import { STORE_PATH_NAME, linkingConfig as storeLinks } from '@shop/navigation/storeLinks';
import { StoreStackRoutes } from '@shop/navigation/storeStackRoutes';
import { generateNoVoucherSyntheticCode } from '../reactivation/syntheticVoucherCode';

export const REACTIVATION_PATH_NAME = 'account-settings/subscription-settings/reactivate';

export enum ReactivationQueryParams {
  DeeplinkVoucherCode = 'c',
  DiscountCommunicationId = 'discount_communication_id',
}

export const parseReactivationQueryString = (query = '') => {
  const parameters = new URLSearchParams(query);
  return {
    deeplinkVoucherCode: parameters.get(ReactivationQueryParams.DeeplinkVoucherCode) ?? '',
    discountCommunicationId: parameters.get(ReactivationQueryParams.DiscountCommunicationId) ?? '',
  };
};

const openHome = (params?: HomefrontParams): LinkState => ({ routes: [{ name: HomeStackRoutes.Homefront, params }] });

const getHomeState: ModuleLinking['getStateFromPath'] = (link, config) => {
  const [path, query] = link.split('?');
  if (path === STORE_PATH_NAME) return storeLinks.getStateFromPath?.(link, config);
  if (path !== REACTIVATION_PATH_NAME) return openHome();
  const { deeplinkVoucherCode, discountCommunicationId } = parseReactivationQueryString(query);
  return openHome({
    linkId: createUuid(),
    deeplinkVoucherCode: deeplinkVoucherCode || generateNoVoucherSyntheticCode(),
    discountCommunicationId,
    shouldTriggerReactivationWebView: true,
  });
};

/** The home follows the link that asks a customer back, and that of the store. Every other path leads to its first screen. */
export const linkingConfig: ModuleLinking = {
  ...createModuleLinking({
    initialRouteName: HomeStackRoutes.Homefront,
    screens: {
      [HomeStackRoutes.Homefront]: '',
      [StoreStackRoutes.Storefront]: STORE_PATH_NAME,
      [StoreStackRoutes.Upsell]: STORE_PATH_NAME,
      [StoreStackRoutes.ProductDetails]: `${STORE_PATH_NAME}/product/:productId`,
      [StoreStackRoutes.Cart]: `${STORE_PATH_NAME}/cart`,
      [StoreStackRoutes.Promotion]: `${STORE_PATH_NAME}/promotion/:promotionId`,
      [StoreStackRoutes.OrderConfirmation]: `${STORE_PATH_NAME}/order-confirmation`,
    },
  }),
  ownPaths: ['', STORE_PATH_NAME, REACTIVATION_PATH_NAME],
  getStateFromPath: getHomeState,
  getActionFromState: storeLinks.getActionFromState,
};
