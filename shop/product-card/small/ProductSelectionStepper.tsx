import { useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { View } from 'react-native';
import { ProductStepper } from '../selection/ProductStepper';
import { type CardSelection, useCardSelection } from '../selection/useCardSelection';
import { stylesConfig } from './smallCard.styles';

/** Lies over the picture. Shows a plus alone until the product is in the box, then minus, quantity and plus. */
export const ProductSelectionStepper = (props: CardSelection) => {
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('store');
  const { increase, decrease, handleAdd } = useCardSelection(props);
  const { quantity } = props;
  const isSelected = quantity > 0;
  // These keys hold the texts for the stepper, whatever they are named after.
  const spoken = translateRaw('store.meal_card.accessibility.stepper.state_unselected', { amount: quantity });

  return (
    <View style={styles.stepper} pointerEvents="box-none">
      <ProductStepper
        quantity={quantity}
        increase={isSelected ? increase : { ...increase, onPress: handleAdd }}
        decrease={decrease}
        state="collapsed"
        accessibilityLabel={spoken}
        decrementAccessibilityLabel={translateRaw('store.meal_card.accessibility.stepper.amount')}
        incrementAccessibilityLabel={translateRaw(
          isSelected
            ? 'store.meal_card.accessibility.stepper.action_add'
            : 'store.meal_card.accessibility.addon.subscription_info',
        )}
      />
    </View>
  );
};
