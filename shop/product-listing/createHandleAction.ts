import { assertNever } from '@app/typing/assertNever';
import type { CardAction } from '../product-card/ProductCardData';

interface Handlers {
  onAddProduct: (productId: string, isAlcoholic: boolean) => void;
  onIncreaseProduct: (productId: string) => void;
  onDecreaseProduct: (productId: string) => void;
  navigateToProductDetails: (productId: string, position?: number, widgetSource?: string) => void;
}

/** Leads each action of a listing's cards to what does it. */
export const createHandleAction =
  ({ onAddProduct, onIncreaseProduct, onDecreaseProduct, navigateToProductDetails }: Handlers) =>
  (action: CardAction): void => {
    switch (action.type) {
      case 'ADD':
        onAddProduct(action.productId, action.isAlcoholic);
        break;
      case 'INCREASE_QUANTITY':
        onIncreaseProduct(action.productId);
        break;
      case 'DECREASE_QUANTITY':
        onDecreaseProduct(action.productId);
        break;
      case 'CARD_CLICKED':
        navigateToProductDetails(action.productId, action.position, action.widgetSource);
        break;
      default:
        assertNever(action);
    }
  };
