import { ProductListingError } from '@shop/product-listing/ProductListingError';
import { CartScreen } from './CartScreen';

interface Props {
  error?: Error;
  onRetry: () => unknown;
}

/** Stands in place of a cart that can't be shown. */
export const ErrorLayout = ({ error, onRetry }: Props) => (
  <CartScreen testID="cart-error-layout">
    <ProductListingError message={error?.message} onRetry={onRetry} />
  </CartScreen>
);
