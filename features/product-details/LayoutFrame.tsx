import { useVantileStyles } from '@libs/design-system';
import type { CustomizationProps } from '@shop/product-details/customization/Customization';
import { Headline, Name } from '@shop/product-details/sections/Name';
import { QuickInfo } from '@shop/product-details/sections/QuickInfo';
import { Tags } from '@shop/product-details/sections/Tags';
import { type ComponentProps, type PropsWithChildren, useDeferredValue } from 'react';
import { View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { stylesConfig } from './layouts.styles';
import { Spotlight } from './Spotlight';

export interface LayoutProps extends Omit<CustomizationProps, 'showSustainability' | 'showServingSize'> {
  scrollOffset: SharedValue<number>;
  /** Hides the variations and add-ons: from the home, no screen would save a choice. */
  viewOnly: boolean;
}

interface Props
  extends PropsWithChildren,
    Pick<LayoutProps, 'scrollOffset'>,
    ComponentProps<typeof QuickInfo>,
    ComponentProps<typeof Tags> {}

/** What the details of every product begin with. */
export const LayoutFrame = ({ scrollOffset, sections, showSustainability, children }: Props) => {
  const styles = useVantileStyles(stylesConfig);
  // Picture, name and facts show first; the long lists are drawn right after.
  const isRestDue = useDeferredValue(true, false);
  return (
    <>
      <Spotlight scrollOffset={scrollOffset} />
      <View style={styles.content}>
        <View style={styles.title}>
          <Name />
          <Headline />
        </View>
        <QuickInfo sections={sections} />
        <Tags showSustainability={showSustainability} />
        {isRestDue && children}
      </View>
    </>
  );
};
