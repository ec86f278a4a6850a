import { NumberStepper, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { ControlGuard } from '@shop/product-card/selection/ControlGuard';
import { useFoodSelectionTracking } from '@shop/product-card/useFoodSelectionTracking';
import { useMealSelection } from '@shop/selection/useMealSelection';
import { View } from 'react-native';
import type { EnrichedProductItem } from '../data/EnrichedProductItem';
import { stylesConfig } from './ProductItem.styles';

type Props = Pick<EnrichedProductItem, 'product' | 'selection' | 'actionOverride'>;

/** Changes how much of a product is in the box. Apart from its row, since it follows every save. */
export const ItemStepper = ({ product, selection, actionOverride }: Props) => {
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('features.ProductCard');
  const isSaving = useMealSelection((state) => state.isSaving);
  const { trackFoodQuantityChange } = useFoodSelectionTracking();

  const { increase, decrease } = actionOverride;
  const isIncreaseRefused = increase?.allowed === false;
  const isDecreaseRefused = decrease?.allowed === false;

  const change = (changeType: 'Add' | 'Remove') => {
    const { onIncreaseProduct, onDecreaseProduct } = useMealSelection.getState();
    void (changeType === 'Add' ? onIncreaseProduct : onDecreaseProduct)(product.id);
    trackFoodQuantityChange({ productDetails: product, changeType });
  };

  return (
    <View style={styles.stepper}>
      <ControlGuard
        control={{ isDisabled: isIncreaseRefused || isDecreaseRefused, reason: increase?.reason ?? decrease?.reason }}
        triggerAlignment={isIncreaseRefused ? 'end' : 'start'}
        hasWorkingControls
      >
        <NumberStepper
          value={selection?.quantity ?? 0}
          disabledIncrement={isIncreaseRefused || isSaving}
          disabledDecrement={isDecreaseRefused || isSaving}
          onPressIncrement={() => change('Add')}
          onPressDecrement={() => change('Remove')}
          accessibilityLabel={product.product.name}
          incrementAccessibilityLabel={translateRaw('features.ProductCard.stepper.increase-quantity')}
          decrementAccessibilityLabel={translateRaw('features.ProductCard.stepper.decrease-quantity')}
        />
      </ControlGuard>
    </View>
  );
};
