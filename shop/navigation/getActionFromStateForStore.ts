import type { LinkState } from '@app/links/createModuleLinking';
import type { NavigationAction } from '@react-navigation/native';
import { StoreStackRoutes } from './storeStackRoutes';

const returnable: string[] = [StoreStackRoutes.Storefront, StoreStackRoutes.Upsell];

/** An open store goes back to its storefront with the link's parameters, instead of opening a second one on top. */
export const getActionFromStateForStore = (state: LinkState): NavigationAction | undefined => {
  const [route] = state.routes;
  if (!route || !returnable.includes(route.name)) return undefined;
  return { type: 'NAVIGATE_DEPRECATED', payload: { name: route.name, params: route.params } };
};
