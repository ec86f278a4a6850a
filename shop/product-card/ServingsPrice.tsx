/*
 * Draws a product's servings and price in one wrapping row. A meal gets an icon, its number of
 * servings and a price with a plus and the per-serving unit; an add-on gets its price alone,
 * without the plus. Formatting and the choice to leave a price out rest with `Price`.
 */
import { createStylesConfig, Icon, Text, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { View } from 'react-native';
import { Price } from '../pictures-and-prices/Price';

const stylesConfig = createStylesConfig({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'flex-start',
    flexShrink: 1,
    columnGap: 'global.spacing.xxs',
  },
  icon: { marginTop: 2 },
  servings: { marginRight: 'global.spacing.xxs' },
});

interface Props {
  isAddon: boolean;
  numberOfServings: number;
  /**
   * In cents, like `strikethroughPrice`, since `Price` compares and formats the two.
   */
  totalPrice: number;
  strikethroughPrice: number;
  discountPercentage: number;
}

/** What a product costs; before it, for how many a meal is. */
export const ServingsPrice = ({
  isAddon,
  numberOfServings,
  totalPrice,
  strikethroughPrice,
  discountPercentage,
}: Props) => {
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('features.ProductCard');

  // A meal with a total of 0 gets a text where `Price` draws nothing. Both appear when the 0 comes
  // from a 100 percent discount on a higher price.
  return (
    <View style={styles.row}>
      {!isAddon && (
        <>
          <Icon
            icon="ProfileFilled16"
            altText={translateRaw('features.ProductCard.icons.servings')}
            color="alias.color.neutral.foreground.default"
            style={styles.icon}
          />
          <Text type="body-sm-bold" style={styles.servings}>
            {String(numberOfServings)}
          </Text>
          {totalPrice <= 0 && (
            <Text type="body-sm-regular">{translateRaw('features.ProductCard.browse.subscribedRecipe.label')}</Text>
          )}
        </>
      )}
      <Price
        price={totalPrice}
        strikethroughPrice={strikethroughPrice}
        discountPercentage={discountPercentage}
        isPerServing={!isAddon}
        isAddOn={isAddon}
        shouldShowPlus={!isAddon}
      />
    </View>
  );
};
