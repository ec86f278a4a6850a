import { useVantileStyles } from '@libs/design-system';
import { Headline } from '@shop/product-details/sections/Headline';
import { Name } from '@shop/product-details/sections/Name';
import { QuickInfo } from '@shop/product-details/sections/QuickInfo';
import { Tags } from '@shop/product-details/sections/Tags';
import type { ComponentProps, PropsWithChildren } from 'react';
import { View } from 'react-native';
import { DetailsSkeleton } from './DetailsSkeleton';
import type { LayoutProps } from './LayoutProps';
import { stylesConfig } from './layouts.styles';
import { Spotlight } from './Spotlight';

interface Props
  extends PropsWithChildren,
    Pick<LayoutProps, 'scrollOffset' | 'isPreview'>,
    ComponentProps<typeof QuickInfo>,
    ComponentProps<typeof Tags> {}

/** What the details of every product begin with. The rest follows once it is known. */
export const LayoutFrame = ({ scrollOffset, isPreview, sections, showSustainability, children }: Props) => {
  const styles = useVantileStyles(stylesConfig);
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
        {isPreview ? <DetailsSkeleton /> : children}
      </View>
    </>
  );
};
