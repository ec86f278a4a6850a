import { useVantileStyles } from '@libs/design-system';
import type { ReactNode } from 'react';
import { CardButton, CardFrame } from '../CardFrame';
import type { EditCardProps } from '../EditCardProps';
import { Headline } from '../elements/Headline';
import { Label } from '../elements/Label';
import { QuickInfo } from '../elements/QuickInfo';
import { getSuffixes, Title } from '../elements/Title';
import type { QuickInfoItem } from '../getShoppableProductQuickInfo';
import { Image } from '../Image';
import { ProductTags } from '../tags/ProductTags';
import { LARGE_IMAGE, stylesConfig } from './largeCard.styles';

interface Props extends Pick<EditCardProps, 'data' | 'label' | 'showImageDimmed' | 'openProductDetails'> {
  quickInfoItems: readonly QuickInfoItem[];
  showSustainability?: boolean;
  accessibilityHint?: string;
  /** Lie over the picture. */
  nudges?: ReactNode;
  /** Stands below the texts. */
  children?: ReactNode;
}

/**
 * Picture and texts of a large card. Screen readers take them as one element, so a card's controls stand beside it: what
 * is inside can't be reached.
 */
export const LargeCardFace = ({
  data,
  label,
  showImageDimmed,
  openProductDetails,
  quickInfoItems,
  showSustainability,
  accessibilityHint,
  nudges,
  children,
}: Props) => {
  const styles = useVantileStyles(stylesConfig);
  const { product } = data;

  return (
    <CardButton onPress={openProductDetails} accessibilityHint={accessibilityHint}>
      <CardFrame.Section flush>
        {nudges}
        <Label label={label} positioned />
        <Image image={product.image} size={LARGE_IMAGE} dimmed={showImageDimmed} style={styles.image} />
      </CardFrame.Section>
      <CardFrame.Section style={styles.texts}>
        <Title type="headline-md" suffix={getSuffixes(data)}>
          {product.name}
        </Title>
        <Headline headline={product.headline} type="body-sm-regular" />
        <QuickInfo items={quickInfoItems} />
        <ProductTags data={data} size="md" showSustainability={showSustainability} />
        {children}
      </CardFrame.Section>
    </CardButton>
  );
};
