/*
 * Draws an amount in cents, with the price it replaces, a discount badge and a unit where these
 * apply. It first decides from the raw numbers whether to draw at all and formats them only
 * afterwards, so `PromotionAndPrice` gets finished texts. Size, weight, color and the plus sign
 * pass through to it untouched.
 */
import { createStylesConfig, Text, useVantileStyles } from '@libs/design-system';
import { useFormatCurrency } from '@libs/i18n/useFormatCurrency';
import { useT9n } from '@libs/i18n/useT9n';
import { View } from 'react-native';
import { DiscountBadge } from './price/DiscountBadge';
import { type PriceLook, PromotionAndPrice } from './price/PromotionAndPrice';

const stylesConfig = createStylesConfig({
  column: { alignItems: 'flex-start' },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  amounts: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 'global.spacing.xxs' },
});

interface Props extends PriceLook {
  /** In cents, as all amounts here. */
  price: number;
  strikethroughPrice?: number;
  discountPercentage?: number;
  isPerServing?: boolean;
  unit?: string | null;
  isAddOn?: boolean;
  /** Also draws a price of zero, as "free" when it was more before. */
  shouldShowFreePrice?: boolean;
  horizontal?: boolean;
  testID?: string;
}

export const Price = ({
  price,
  strikethroughPrice = 0,
  discountPercentage = 0,
  isPerServing = false,
  unit,
  isAddOn = false,
  shouldShowFreePrice = false,
  horizontal = false,
  testID = 'price-component',
  ...look
}: Props) => {
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('recipe-detail');
  const formatCurrency = useFormatCurrency();

  // The gateway names the price before a discount even where there is none.
  const hasOldPrice = strikethroughPrice > price;
  // All three must hold: 0 after 899 at 100 percent counts, while 0 without a higher old price
  // draws nothing unless `shouldShowFreePrice` is set.
  const isFreeByDiscount = price === 0 && hasOldPrice && discountPercentage === 100;
  // Must stay below the hooks, because React needs them called in the same order at each render.
  if (price <= 0 && !isFreeByDiscount && !shouldShowFreePrice) return null;

  // `isPerServing` wins over `unit`; a null or empty text leaves the unit out.
  const unitText = isPerServing ? translateRaw('recipe-detail.price-unit') : unit;
  // The percentage plays no part here. Without the flag, a price that is free by discount shows as
  // a formatted zero, and the badge says that it is free.
  const saysFree = shouldShowFreePrice && price === 0 && hasOldPrice;

  return (
    <View style={horizontal ? styles.row : styles.column} testID={testID}>
      <View style={styles.amounts}>
        <PromotionAndPrice
          {...look}
          isAddOn={isAddOn}
          price={saysFree ? translateRaw('recipe-detail.label.free') : formatCurrency(price)}
          strikethroughPrice={hasOldPrice ? formatCurrency(strikethroughPrice) : undefined}
        />
        {discountPercentage > 0 && (
          <DiscountBadge discountPercentage={discountPercentage} isFree={isFreeByDiscount} isAddOn={isAddOn} />
        )}
      </View>
      {unitText ? (
        <Text type="body-xs-regular" testID="unit-component">
          {horizontal ? ` / ${unitText}` : unitText}
        </Text>
      ) : null}
    </View>
  );
};
