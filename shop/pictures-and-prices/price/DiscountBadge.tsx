/*
 * Draws the label beside a reduced price, with either the percentage or the word for free. What it
 * shows comes from the recipe texts and what it speaks from the store texts, except that a free
 * product uses the same word for both.
 */
import { createStylesConfig, Text, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { View } from 'react-native';

const stylesConfig = createStylesConfig({
  badge: {
    backgroundColor: 'alias.color.negative.background.light',
    borderRadius: 'global.borderRadius.sm',
    paddingHorizontal: 'global.spacing.xxs',
  },
  text: { color: 'alias.color.negative.foreground.default' },
});

interface Props {
  discountPercentage: number;
  isFree: boolean;
  isAddOn: boolean;
}

export const DiscountBadge = ({ discountPercentage, isFree, isAddOn }: Props) => {
  const styles = useVantileStyles(stylesConfig);
  const recipe = useT9n('recipe-detail');
  const store = useT9n('store');
  // Becomes part of the key of the spoken text: 20 percent off an add-on reads
  // "store.meal_card.accessibility.addon.discount_label" with an amount of 20.
  const kind = isAddOn ? 'addon' : 'surcharge';
  const free = recipe.translateRaw('recipe-detail.label.free');
  const spoken = isFree
    ? free
    : store.translateRaw(`store.meal_card.accessibility.${kind}.discount_label`, { amount: discountPercentage });

  return (
    <View style={styles.badge}>
      <Text
        type="body-xs-bold"
        style={styles.text}
        accessibilityLabel={spoken}
        accessibilityHint=""
        testID={isFree ? 'free-label-component' : 'discount-percentage-component'}
      >
        {isFree ? free : recipe.translateRaw('recipe-detail.discountpercentage', { discountPercentage })}
      </Text>
    </View>
  );
};
