/*
 * Draws a formatted price, after the struck-through one it replaces, and gives screen readers one
 * label for both. The two texts are not accessible themselves; the label from
 * `useAccessibilityLabel` goes to the view around them. Whether there is a `strikethroughPrice`
 * decides the second text, the color of the price and the wording of the label together.
 */
import { createStylesConfig, speakForChildren, Text, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { View } from 'react-native';

/** What a screen reader says of a price, with the price before the discount where there is one. */
export const useAccessibilityLabel = (price: string, strikethroughPrice: string | undefined, isAddOn: boolean) => {
  const { translateRaw } = useT9n('store');
  // Without an old price, add-ons share the surcharge text, so `isAddOn` matters only for a
  // discount.
  if (!strikethroughPrice) return translateRaw('store.meal_card.accessibility.surcharge.price', { price });
  return translateRaw(
    isAddOn
      ? 'store.meal_card.accessibility.addon.promo_label'
      : 'store.meal_card.accessibility.surcharge.price_discounted',
    { 'discounted price': price, 'original price': strikethroughPrice },
  );
};

const stylesConfig = createStylesConfig({
  container: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 'global.spacing.xxs' },
  light: { color: 'alias.color.neutral.foreground.dark' },
  discounted: { color: 'alias.color.negative.foreground.default' },
});

/**
 * `Price` extends this with its own props and hands these on as they are; their defaults are set
 * in `PromotionAndPrice`.
 */
export interface PriceLook {
  size?: 'xxl' | 'xl' | 'lg' | 'md' | 'sm' | 'xs';
  weight?: 'bold' | 'regular';
  color?: 'regular' | 'light';
  shouldShowPlus?: boolean;
}

interface Props extends PriceLook {
  price: string;
  strikethroughPrice?: string;
  isAddOn?: boolean;
}

export const PromotionAndPrice = ({
  price,
  strikethroughPrice,
  isAddOn = false,
  shouldShowPlus = true,
  size = 'sm',
  weight = 'bold',
  color = 'regular',
}: Props) => {
  const styles = useVantileStyles(stylesConfig);
  const label = useAccessibilityLabel(price, strikethroughPrice, isAddOn);
  // Goes before both prices, so "4.99" and "2.99" show as "+4.99 +2.99". The spoken label gets
  // them without it.
  const plus = shouldShowPlus ? '+' : '';
  // Counts only while there is no old price; a discounted price takes the negative color even when
  // `light` is asked for.
  const priceStyle = color === 'light' ? styles.light : undefined;

  return (
    <View style={styles.container} accessibilityRole="text" {...speakForChildren(label, '')}>
      {strikethroughPrice && (
        <Text
          type={`body-${size}-regular`}
          decoration="strikethrough"
          style={styles.light}
          accessible={false}
          testID="strikethrough-price"
        >
          {`${plus}${strikethroughPrice}`}
        </Text>
      )}
      <Text
        type={`body-${size}-${weight}`}
        style={strikethroughPrice ? styles.discounted : priceStyle}
        accessible={false}
        testID="price"
      >
        {`${plus}${price}`}
      </Text>
    </View>
  );
};
