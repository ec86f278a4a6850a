import type { ShoppableProductCardFragment } from '@graphql';
import { Icon, Text, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { ImageCloudinary } from '../../pictures-and-prices/ImageCloudinary';
import { getCustomizationLegacyNudge } from './getCustomizationLegacyNudge';
import { stylesConfig } from './LargeCardNudges.styles';

interface PillProps {
  isHighlighted: boolean;
  testID: string;
  text: string;
  children?: ReactNode;
}

const Pill = ({ isHighlighted, testID, text, children }: PillProps) => {
  const styles = useVantileStyles(stylesConfig);
  return (
    <View style={[styles.pill, isHighlighted && styles.pill_highlighted]} testID={testID}>
      {children}
      <Text type="body-sm-bold" style={styles.text} numberOfLines={1}>
        {text}
      </Text>
    </View>
  );
};

interface Props {
  data: ShoppableProductCardFragment;
  pairingIds: readonly string[];
  isSelected: boolean;
}

const PairedPill = ({ data: { pairings }, pairingIds }: Omit<Props, 'isSelected'>) => {
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('storefront.product_card');
  const findProduct = (id: string) => pairings?.pair?.find((pair) => pair?.product?.id === id)?.product.product;

  return (
    <Pill isHighlighted testID="paired-nudge" text={translateRaw('storefront.product_card.pairing_button.modified')}>
      <View style={styles.pictures}>
        {pairingIds.map((id, index) => (
          <ImageCloudinary
            key={id}
            width={20}
            height={20}
            source={{ uri: findProduct(id)?.image ?? '' }}
            alt={findProduct(id)?.name ?? ''}
            style={index === 0 ? styles.picture : styles.picture_next}
          />
        ))}
      </View>
    </Pill>
  );
};

/** Lie over the picture, and tell what can be changed about the product or was added to it. */
export const LargeCardNudges = ({ data, pairingIds, isSelected }: Props) => {
  const styles = useVantileStyles(stylesConfig);
  const customization = getCustomizationLegacyNudge(data.customization, isSelected, useT9n('features.ProductCard'));
  const isPaired = pairingIds.length > 0;
  if (!customization?.text && !isPaired) return null;

  return (
    <View style={styles.group}>
      {customization?.text ? (
        <Pill
          isHighlighted={customization.isHighlighted}
          testID={`customization-nudge-${customization.isHighlighted ? 'customized' : 'customizable'}`}
          text={customization.text}
        >
          {customization.showCustomizedIcon && (
            <Icon icon="ArrowsUpDown45Outline16" color="alias.color.neutral.background.darkest" />
          )}
        </Pill>
      ) : null}
      {isPaired && <PairedPill data={data} pairingIds={pairingIds} />}
    </View>
  );
};
