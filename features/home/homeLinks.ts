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
  if (!path || path === '/') return openHome();
  if (path !== REACTIVATION_PATH_NAME) return storeLinks.getStateFromPath?.(link, config);
  const { deeplinkVoucherCode, discountCommunicationId } = parseReactivationQueryString(query);
  return openHome({
    linkId: createUuid(),
    deeplinkVoucherCode: deeplinkVoucherCode || generateNoVoucherSyntheticCode(),
    discountCommunicationId,
    shouldTriggerReactivationWebView: true,
  });
};

/** The home follows its own links, the one that asks a customer back, and those of the store. */
export const linkingConfig: ModuleLinking = {
  ...createModuleLinking({
    initialRouteName: HomeStackRoutes.Homefront,
    screens: {
      [HomeStackRoutes.Homefront]: '',
      [StoreStackRoutes.Storefront]: STORE_PATH_NAME,
      [StoreStackRoutes.Upsell]: STORE_PATH_NAME,
    },
  }),
  getStateFromPath: getHomeState,
  getActionFromState: storeLinks.getActionFromState,
};
