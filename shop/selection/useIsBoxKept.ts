import { useNavigationState } from '@react-navigation/native';
import { StoreStackRoutes } from '../navigation/storeStackRoutes';

const keepers: string[] = [StoreStackRoutes.Storefront, StoreStackRoutes.Upsell, StoreStackRoutes.Promotion];

/** Whether a screen of this stack loads and saves the week's box by itself. `others` count as such, too. */
export const useIsBoxKept = (...others: string[]): boolean =>
  useNavigationState(({ routes }) => routes.some(({ name }) => keepers.includes(name) || others.includes(name)));
