import type { ShoppableProductCardFragment } from '@graphql';
import type { CardAction } from './ProductCardData';
import { useOpenedProduct } from './useOpenedProduct';

export const openProductDetails = (
  handleAction: (action: CardAction) => void,
  product: ShoppableProductCardFragment,
) => {
  useOpenedProduct.setState({ product });
  handleAction({ type: 'CARD_CLICKED', productId: product.id });
};
