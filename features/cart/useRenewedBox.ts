import { useNavigationState } from '@react-navigation/native';
import { StoreStackRoutes } from '@shop/navigation/storeStackRoutes';
import { useCartSetup } from '@shop/selection/useCartSetup';
import { useState } from 'react';

const { Storefront, Upsell, Promotion } = StoreStackRoutes;
const keepers: string[] = [Storefront, Upsell, Promotion];

/**
 * Reads the box anew for a cart that opens with what was loaded before: the customer may have changed it on the website
 * since, and the next press here would undo that. Over a screen that keeps the box, nothing is asked.
 */
export const useRenewedBox = (weekId: string, hasData: boolean) => {
  const [wasLoadedBefore] = useState(hasData);
  const isKeptBelow = useNavigationState(({ routes }) => routes.some(({ name }) => keepers.includes(name)));
  useCartSetup({ weekId: wasLoadedBefore && !isKeptBelow ? weekId : '' });
};
