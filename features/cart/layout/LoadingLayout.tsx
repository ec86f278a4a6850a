import { ScreenState } from '@app/screen-state/ScreenState';
import { ProvisionalScreen } from '@shop/navigation/ProvisionalScreen';

export const LoadingLayout = () => (
  <ProvisionalScreen>
    <ScreenState isLoading testID="cart-loading-layout" />
  </ProvisionalScreen>
);
