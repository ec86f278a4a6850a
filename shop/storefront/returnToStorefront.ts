import { CommonActions } from '@react-navigation/native';
import type { StorefrontParams } from '../navigation/StoreStackParamsList';
import { StoreStackRoutes } from '../navigation/storeStackRoutes';
import type { StoreNavigation } from '../navigation/useStoreNavigation';
import { openWeek } from './openWeek';

/**
 * Goes back to the storefront that lies below as the customer left it, or opens one where there is none. A plain
 * `navigate` would mount a second one on top, and every change of the box would be saved twice.
 */
export const returnToStorefront = (navigation: Pick<StoreNavigation, 'dispatch'>, params?: StorefrontParams) =>
  navigation.dispatch((state) => {
    const index = state.routes.findLastIndex(({ name }) => name === StoreStackRoutes.Storefront);
    if (index < 0) return CommonActions.navigate(StoreStackRoutes.Storefront, params);
    if (params?.selectedWeek) openWeek(params.selectedWeek);
    return CommonActions.reset({ ...state, index, routes: state.routes.slice(0, index + 1) });
  });
