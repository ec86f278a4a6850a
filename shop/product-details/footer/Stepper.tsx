import { IconButton, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { DisabledTooltip } from '../../add-on-subscription/DisabledTooltip';
import { subscriptionModalActionHandlers } from '../../add-on-subscription/subscriptionModalActionHandlers';
import { useAddonSubscriptionModal } from '../../add-on-subscription/useAddonSubscriptionModal';
import { useFoodSelectionTracking } from '../../product-card/useFoodSelectionTracking';
import { useMealSelection } from '../../selection/useMealSelection';
import { useData } from '../data/DataProvider';
import { useNumberOfServings } from '../data/useNumberOfServings';
import type { FooterProps } from './Footer';
import { stylesConfig } from './Footer.styles';
import { MultipleUpInfo } from './MultipleUpInfo';
import { useBoxEntry } from './useBoxEntry';

type Props = Pick<FooterProps, 'totalPrice' | 'unit' | 'selectedCustomization' | 'showTotalPrice'>;

export const Stepper = ({ totalPrice, unit, selectedCustomization, showTotalPrice }: Props) => {
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('recipe-detail');
  const { productDetails } = useData();
  const { quantity, subscriptionStatus, increase, decrease } = useBoxEntry(selectedCustomization);
  const numberOfServings = useNumberOfServings();
  const { trackFoodQuantityChange } = useFoodSelectionTracking();
  const show = useAddonSubscriptionModal((store) => store.show);
  const { interceptIncreaseIfNeeded, interceptDecreaseIfNeeded } = subscriptionModalActionHandlers({
    subscriptionStatus,
    selectedQuantity: quantity,
    addonSubscriptionModal: { show },
    productId: selectedCustomization,
  });

  const change = (changeType: 'Add' | 'Remove') => () => {
    const { onIncreaseProduct, onDecreaseProduct } = useMealSelection.getState();
    void (changeType === 'Add' ? onIncreaseProduct : onDecreaseProduct)(selectedCustomization);
    if (productDetails) trackFoodQuantityChange({ productDetails, changeType });
  };

  return (
    <View style={styles.stepper}>
      <StepButton
        {...decrease}
        icon="MinusOutline24"
        label={translateRaw('recipe-detail.stepper.decrease-quantity', undefined, 'Remove 1')}
        triggerAlignment="start"
        onPress={() => interceptDecreaseIfNeeded(change('Remove'))}
      />
      <MultipleUpInfo
        quantity={quantity}
        numberOfServings={numberOfServings}
        price={totalPrice}
        unit={unit}
        isAddon={productDetails?.isAddon ?? false}
        showTotalPrice={showTotalPrice}
      />
      <StepButton
        {...increase}
        icon="PlusOutline24"
        label={translateRaw('recipe-detail.stepper.increase-quantity', undefined, 'Add 1')}
        triggerAlignment="end"
        onPress={() => interceptIncreaseIfNeeded(change('Add'))}
      />
    </View>
  );
};

interface StepButtonProps extends Pick<ComponentProps<typeof DisabledTooltip>, 'reason' | 'triggerAlignment'> {
  icon: 'MinusOutline24' | 'PlusOutline24';
  label: string;
  isDisabled: boolean;
  onPress: () => void;
}

const StepButton = ({ icon, label, isDisabled, reason, triggerAlignment, onPress }: StepButtonProps) => (
  <DisabledTooltip
    disabled={isDisabled && Boolean(reason)}
    reason={reason}
    group="recipe-detail"
    triggerAlignment={triggerAlignment}
  >
    <IconButton
      icon={icon}
      variant="tertiary"
      appearance="neutral"
      color="alias.color.button.foreground.primary.default"
      disabledColor="alias.color.button.foreground.tertiary.disabled"
      altText={label}
      accessibilityHint={label}
      disabled={isDisabled}
      onPress={onPress}
    />
  </DisabledTooltip>
);
