import type { ShoppableProductCardFragment } from '@graphql';
import { Icon, Text, useVantileStyles } from '@libs/design-system';
import type { Translations } from '@libs/i18n/translations';
import { useT9n } from '@libs/i18n/useT9n';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { ImageCloudinary } from '../../pictures-and-prices/ImageCloudinary';
import { stylesConfig } from './LargeCardNudges.styles';

interface CustomizationLegacyNudge {
  text: string;
  isHighlighted: boolean;
  showCustomizedIcon: boolean;
}

/** What a card says of its ways to be customised; nothing for a product that has none. */
const getCustomizationLegacyNudge = (
  customization: ShoppableProductCardFragment['customization'],
  isSelected: boolean,
  { translateRaw }: Translations,
): CustomizationLegacyNudge | undefined => {
  if (!customization?.group?.variations?.length) return undefined;
  if (customization.isDefault) {
    return { text: customization.group.headline ?? '', isHighlighted: false, showCustomizedIcon: false };
  }
  const ingredientName = customization.ingredient?.name;
  return {
    text: ingredientName ? translateRaw('features.ProductCard.swapped.nudge', { ingredientName }) : '',
    isHighlighted: isSelected,
    showCustomizedIcon: true,
  };
};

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
