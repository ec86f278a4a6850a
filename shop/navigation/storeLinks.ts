/*
 * Turns a store link into a navigation state and that state into an action. The query is parsed
 * first; category and brand then decide between the storefront and the add-on market, whose
 * parameters have different names. `linkingConfig` ties these steps together for the store stack.
 */
import { createModuleLinking, type LinkState, type ModuleLinking } from '@app/links/createModuleLinking';
import { AppConfigDataAccess } from '@bridge/repositories/appConfig';
import { isReadyToEat } from '@libs/brand-variants/useIsReadyToEat';
import { readWeek } from '@libs/i18n/deliveryWeek';
import type { NavigationAction } from '@react-navigation/native';
import { StoreStackRoutes } from './storeStackRoutes';

export const STORE_PATH_NAME = 'store';
export const DEFAULT_STORE_CATEGORY = 'dinners';
export const MARKET_CATEGORY = 'market';

export enum StoreQueryParams {
  Week = 'week',
  Category = 'category',
  Subcategory = 'subcategory',
  VoucherApplied = 'voucherApplied',
  VoucherMessage = 'voucherMessage',
}

export enum StoreCategoryTypes {
  Dinners = 'dinners',
  Market = 'market',
  Specials = 'specials',
}

export interface ParsedStoreQueryParams {
  week?: string;
  category: string;
  subcategory?: string;
  voucherApplied?: boolean;
  voucherMessage?: string;
}

/**
 * Without a query the category is "dinners" and the rest is undefined.
 */
export const parseStoreQueryParams = (query = ''): ParsedStoreQueryParams => {
  const parameters = new URLSearchParams(query);
  const read = (name: StoreQueryParams) => parameters.get(name) ?? undefined;
  const voucherApplied = read(StoreQueryParams.VoucherApplied);
  return {
    week: read(StoreQueryParams.Week),
    category: read(StoreQueryParams.Category) ?? DEFAULT_STORE_CATEGORY,
    subcategory: read(StoreQueryParams.Subcategory),
    voucherApplied: voucherApplied ? voucherApplied === 'true' : undefined,
    voucherMessage: read(StoreQueryParams.VoucherMessage),
  };
};

const getStoreState = (path: string): LinkState => {
  const [name, query] = path.split('?');
  // The name must match exactly; other paths open a storefront without parameters.
  if (name !== STORE_PATH_NAME) return { routes: [{ name: StoreStackRoutes.Storefront }] };

  const { week: namedWeek, category, subcategory, ...voucher } = parseStoreQueryParams(query);
  const week = readWeek(namedWeek);
  const isMarket = category === MARKET_CATEGORY;
  const shared = { isDeepLink: true, ...voucher };
  // For a ready-to-eat brand, "store?category=market&subcategory=drinks" opens Upsell with
  // "drinks" preselected. Other brands get the storefront with `categoryId` "market" and the same
  // subcategory.
  if (isMarket && isReadyToEat(AppConfigDataAccess.queries.peekAppConfig()?.brand)) {
    const params = { weekId: week, preSelectedSubcategory: subcategory, ...shared };
    return { routes: [{ name: StoreStackRoutes.Upsell, params }] };
  }
  // A subcategory is passed on for the market alone: with "category=dinners" it is dropped.
  const params = {
    categoryId: category,
    selectedWeek: week,
    ...shared,
    ...(isMarket && { preSelectedSubcategory: subcategory }),
  };
  return { routes: [{ name: StoreStackRoutes.Storefront, params }] };
};

const returnable: string[] = [StoreStackRoutes.Storefront, StoreStackRoutes.Upsell];

/** An open store goes back to its storefront with the link's parameters, instead of opening a second one on top. */
const getActionFromStateForStore = (state: LinkState): NavigationAction | undefined => {
  const [route] = state.routes;
  // Other routes and an empty state give no action here.
  if (!route || !returnable.includes(route.name)) return undefined;
  return { type: 'NAVIGATE_DEPRECATED', payload: { name: route.name, params: route.params } };
};

/** How the store stack follows "store?week=…&category=…". Every other path leads to its first screen. */
export const linkingConfig: ModuleLinking = {
  ...createModuleLinking({
    screens: { [StoreStackRoutes.Storefront]: STORE_PATH_NAME, [StoreStackRoutes.Upsell]: STORE_PATH_NAME },
  }),
  ownPaths: [STORE_PATH_NAME],
  getStateFromPath: getStoreState,
  getActionFromState: getActionFromStateForStore,
};
