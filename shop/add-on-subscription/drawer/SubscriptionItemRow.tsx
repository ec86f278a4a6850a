import type { DisabledReason } from '@graphql';
import { createStylesConfig, NumberStepper, Text, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { ImageCloudinary } from '../../pictures-and-prices/ImageCloudinary';
import { Price } from '../../pictures-and-prices/Price';
import { DisabledTooltip } from '../DisabledTooltip';
import type { AddonData, QuantityPrice } from './priceForQuantity';

const stylesConfig = createStylesConfig({
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: 'global.spacing.sm2' },
  image: { borderRadius: 'global.borderRadius.sm' },
  column: { flex: 1, gap: 'global.spacing.xs' },
  actions: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    alignItems: 'center',
    rowGap: 'global.spacing.xs',
  },
  quantity: {
    minWidth: 40,
    minHeight: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 'global.borderWidth.xs',
    borderColor: 'global.color.black',
    borderRadius: 'global.borderRadius.sm',
  },
});

const IMAGE_SIZE = 72;

interface Props {
  product: AddonData['product'];
  price: QuantityPrice;
  /** A stepper, or the quantity that stays. */
  children: ReactNode;
}

export const SubscriptionItemRow = ({ product: { name, image }, price, children }: Props) => {
  const styles = useVantileStyles(stylesConfig);
  return (
    <View style={styles.row}>
      <ImageCloudinary source={{ uri: image }} width={IMAGE_SIZE} height={IMAGE_SIZE} alt={name} style={styles.image} />
      <View style={styles.column}>
        <Text type="body-sm-bold" numberOfLines={2}>
          {name}
        </Text>
        <View style={styles.actions}>
          {children}
          <Price
            price={Number(price.totalAmount)}
            strikethroughPrice={Number(price.baseTotalAmount)}
            discountPercentage={Number(price.discountPercentage ?? 0)}
          />
        </View>
      </View>
    </View>
  );
};

export const FixedQuantity = ({ quantity }: { quantity: number }) => {
  const styles = useVantileStyles(stylesConfig);
  return (
    <View style={styles.quantity}>
      <Text type="body-sm-bold">{quantity}</Text>
    </View>
  );
};

interface StepperProps {
  name: string;
  quantity: number;
  onChange: (quantity: number) => void;
  isIncreaseDisabled: boolean;
  isDecreaseDisabled: boolean;
  /** Why plus is disabled. Undefined while the box is being saved. */
  refusal?: DisabledReason;
}

export const QuantityStepper = ({
  name,
  quantity,
  onChange,
  isIncreaseDisabled,
  isDecreaseDisabled,
  refusal,
}: StepperProps) => {
  const { translateRaw } = useT9n('store');
  const increase = translateRaw('store.meal_card.accessibility.stepper.action_add');
  return (
    <DisabledTooltip
      disabled={isIncreaseDisabled && refusal !== undefined}
      reason={refusal}
      hasWorkingControls
      label={increase}
    >
      <NumberStepper
        value={quantity}
        onPressIncrement={onChange}
        onPressDecrement={onChange}
        disabledIncrement={isIncreaseDisabled}
        disabledDecrement={isDecreaseDisabled}
        accessibilityLabel={name}
        incrementAccessibilityLabel={increase}
        decrementAccessibilityLabel={translateRaw('store.meal_card.accessibility.stepper.amount')}
      />
    </DisabledTooltip>
  );
};
