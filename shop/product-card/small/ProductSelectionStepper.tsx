import { NumberStepper, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { View } from 'react-native';
import { ControlGuard } from '../selection/ControlGuard';
import { type CardSelection, useCardSelection } from '../selection/useCardSelection';
import { stylesConfig } from './smallCard.styles';

/** Lies over the picture: a plus, and with the first press a minus and how many are in the box. */
export const ProductSelectionStepper = (props: CardSelection) => {
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('store');
  const { increase, decrease, handleAdd, handleIncrease, handleDecrease } = useCardSelection(props);
  const { quantity } = props;
  const isSelected = quantity > 0;
  const explained = increase.isDisabled && increase.reason ? increase : decrease;
  // These keys hold the texts for the stepper, whatever they are named after.
  const spoken = translateRaw('store.meal_card.accessibility.stepper.state_unselected', { amount: quantity });

  return (
    <View style={styles.stepper} pointerEvents="box-none">
      <ControlGuard
        control={explained}
        triggerAlignment={explained === increase ? 'end' : 'start'}
        hasWorkingControls={isSelected}
      >
        <NumberStepper
          value={quantity}
          state="collapsed"
          onPressIncrement={isSelected ? handleIncrease : handleAdd}
          onPressDecrement={handleDecrease}
          disabledIncrement={increase.isDisabled}
          disabledDecrement={decrease.isDisabled}
          accessibilityLabel={spoken}
          accessibilityHint={spoken}
          decrementAccessibilityLabel={translateRaw('store.meal_card.accessibility.stepper.amount')}
          incrementAccessibilityLabel={translateRaw(
            isSelected
              ? 'store.meal_card.accessibility.stepper.action_add'
              : 'store.meal_card.accessibility.addon.subscription_info',
          )}
        />
      </ControlGuard>
    </View>
  );
};
