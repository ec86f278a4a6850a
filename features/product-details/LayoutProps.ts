import type { CustomizationProps } from '@shop/product-details/customization/Customization';
import type { SharedValue } from 'react-native-reanimated';

export interface LayoutProps extends Omit<CustomizationProps, 'showSustainability' | 'showServingSize'> {
  scrollOffset: SharedValue<number>;
  /** Nothing can be chosen: no screen around would save it. */
  viewOnly: boolean;
}
