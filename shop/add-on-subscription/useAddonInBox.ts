import { ProductSubscriptionStatus } from '@graphql';
import { useShallow } from 'zustand/react/shallow';
import { selectionsMapSelector } from '../selection/selectors';
import { useMealSelection } from '../selection/useMealSelection';

/** What the week's box says of an add-on and its subscription. */
export const useAddonInBox = (productId: string) =>
  useMealSelection(
    useShallow((store) => {
      const line = selectionsMapSelector(store)[productId];
      return {
        quantity: line?.quantity,
        productSku: line?.legacyProductSku ?? '',
        status: line?.subscription?.status ?? ProductSubscriptionStatus.NotSubscribed,
        subscriptionQuantity: line?.subscription?.quantity ?? 0,
      };
    }),
  );
