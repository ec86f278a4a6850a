import { StoreStackRoutes } from '../navigation/storeStackRoutes';

interface Stack {
  routes: readonly { key: string; name: string }[];
}

/** The screen to which a customer would go back. */
export const getPreviousRouteName = ({ routes }: Stack, key: string): string | undefined =>
  routes[routes.findIndex((route) => route.key === key) - 1]?.name;

export const isUpsellInStack = ({ routes }: Stack): boolean =>
  routes.some(({ name }) => name === StoreStackRoutes.Upsell);
