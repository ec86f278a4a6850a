import { HomeStackRoutes } from '../navigation/homeStackRoutes';
import { StoreStackRoutes } from '../navigation/storeStackRoutes';

const screenNames: Record<string, string | undefined> = {
  [HomeStackRoutes.Homefront]: 'Home',
  [StoreStackRoutes.Storefront]: 'Store',
  [StoreStackRoutes.Upsell]: 'StoreAddonsStep',
  [StoreStackRoutes.Promotion]: 'StoreNestedPage',
};

/** The route as the events of benefit widgets name it. */
export const getScreenName = (route: string) => screenNames[route] ?? 'Store';
