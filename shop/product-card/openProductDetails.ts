import type { CardAction } from './ProductCardData';

export const openProductDetails = (handleAction: (action: CardAction) => void, productId: string) =>
  handleAction({ type: 'CARD_CLICKED', productId });
