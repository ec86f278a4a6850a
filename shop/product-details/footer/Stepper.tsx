import { IconButton, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { DisabledTooltip } from '../../add-on-subscription/DisabledTooltip';
import { type Control, useProductControls } from '../../product-card/selection/useProductControls';
import { useSpokenQuantity } from '../../product-card/selection/useSpokenQuantity';
import { selectNumberOfServings, selectQuantity } from '../../selection/productInBox';
import { useMealSelection } from '../../selection/useMealSelection';
import { useData } from '../data/DataProvider';
import type { FooterProps } from './Footer';
import { stylesConfig } from './Footer.styles';
import { MultipleUpInfo } from './MultipleUpInfo';

type Props = Pick<FooterProps, 'totalPrice' | 'unit' | 'isPerServing' | 'selectedCustomization' | 'showTotalPrice'>;

export const Stepper = ({ totalPrice, unit, isPerServing, selectedCustomization, showTotalPrice }: Props) => {
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('recipe-detail');
  const { productDetails } = useData();
  const quantity = useMealSelection((state) => selectQuantity(state, selectedCustomization));
  const inYourBox = translateRaw('recipe-detail.multiple-up.in-your-box', { quantity });
  const { announcement, increase, decrease } = useSpokenQuantity({
    ...useProductControls({ productId: selectedCustomization, productDetails }),
    text: inYourBox,
  });
  const numberOfServings = useMealSelection(selectNumberOfServings);

  return (
    <View style={styles.stepper}>
      {announcement}
      <StepButton
        {...decrease}
        icon="MinusOutline24"
        label={translateRaw('recipe-detail.stepper.decrease-quantity')}
        triggerAlignment="start"
      />
      <MultipleUpInfo
        inYourBox={inYourBox}
        quantity={quantity}
        numberOfServings={numberOfServings}
        price={totalPrice}
        unit={unit}
        isPerServing={isPerServing}
        isAddon={productDetails?.isAddon ?? false}
        showTotalPrice={showTotalPrice}
      />
      <StepButton
        {...increase}
        icon="PlusOutline24"
        label={translateRaw('recipe-detail.stepper.increase-quantity')}
        triggerAlignment="end"
      />
    </View>
  );
};

interface StepButtonProps extends Control, Pick<ComponentProps<typeof DisabledTooltip>, 'triggerAlignment'> {
  icon: 'MinusOutline24' | 'PlusOutline24';
  label: string;
}

const StepButton = ({ icon, label, isDisabled, reason, triggerAlignment, onPress }: StepButtonProps) => (
  <DisabledTooltip
    disabled={isDisabled && Boolean(reason)}
    reason={reason}
    group="recipe-detail"
    triggerAlignment={triggerAlignment}
    label={label}
  >
    <IconButton
      icon={icon}
      variant="tertiary"
      appearance="neutral"
      color="alias.color.button.foreground.primary.default"
      disabledColor="alias.color.button.foreground.tertiary.disabled"
      altText={label}
      disabled={isDisabled}
      onPress={onPress}
    />
  </DisabledTooltip>
);
