import { useCartSetup } from '@shop/selection/useCartSetup';
import { useIsBoxKept } from '@shop/selection/useIsBoxKept';
import { useState } from 'react';

/**
 * Reads the box anew for a cart that opens with what was loaded before: the customer may have changed it on the website
 * since, and the next press here would undo that. Over a screen that keeps the box, nothing is asked.
 */
export const useRenewedBox = (weekId: string, hasData: boolean) => {
  const [wasLoadedBefore] = useState(hasData);
  const isKeptBelow = useIsBoxKept();
  useCartSetup({ weekId: wasLoadedBefore && !isKeptBelow ? weekId : '' });
};
