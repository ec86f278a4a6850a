import { useShallow } from 'zustand/react/shallow';
import { selectLine, selectQuantity, selectSubscription } from '../selection/productInBox';
import { useMealSelection } from '../selection/useMealSelection';

/** What the week's box says of an add-on and its subscription. */
export const useAddonInBox = (productId: string) =>
  useMealSelection(
    useShallow((box) => ({
      quantity: selectQuantity(box, productId),
      productSku: selectLine(box, productId)?.legacyProductSku ?? '',
      ...selectSubscription(box, productId),
    })),
  );
