import { useOpenedProduct } from '../../product-card/useOpenedProduct';
import type { ShownProduct } from './ShownProduct';

/** What the card that led here has shown already, so that its details need not open on an empty screen. */
export const useKnownProduct = (productId: string | undefined): ShownProduct | undefined => {
  const opened = useOpenedProduct(({ product }) => (product?.id === productId ? product : undefined));
  if (!opened) return undefined;
  const { id, isAddon, product } = opened;
  return { type: 'ShoppableProduct', id, isAddon, product, isSubscribable: false };
};
