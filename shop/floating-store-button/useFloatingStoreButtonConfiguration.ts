import { BrandCategory } from '@bridge/brands';
import { useBrandedRenderer } from '@libs/brand-variants/useBrandedRenderer';
import {
  type FloatingStoreButtonScreen,
  SCREEN_CONFIGURATIONS,
  type ScreenConfiguration,
} from './screenConfigurations';

export const useFloatingStoreButtonConfiguration = (screen: FloatingStoreButtonScreen): ScreenConfiguration =>
  useBrandedRenderer({
    [BrandCategory.RTE]: () => SCREEN_CONFIGURATIONS[BrandCategory.RTE][screen],
    default: () => SCREEN_CONFIGURATIONS.default[screen],
  });
