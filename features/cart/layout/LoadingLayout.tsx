import { ScreenState } from '@app/screen-state/ScreenState';
import { CartScreen } from './CartScreen';

export const LoadingLayout = () => (
  <CartScreen testID="cart-loading-layout">
    <ScreenState isLoading />
  </CartScreen>
);
