import { TagStatic } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { CustomizationNudge as Customization } from './getCustomizationNudge';

const PairedNudge = ({ pairingIds }: { pairingIds: readonly string[] }) => {
  const store = useT9n('store');
  const card = useT9n('storefront.product_card');
  const spoken =
    pairingIds.length === 1
      ? store.translateRaw('store.meal_card.accessibility.pairing.nudge1')
      : store.translateRaw('store.meal_card.accessibility.pairing.nudge2', { amount: pairingIds.length });

  return (
    <TagStatic size="xs" type="subtle" variant="v3" leadingIcon="PairOutline16" accessibilityLabel={spoken}>
      {card.translateRaw('storefront.product_card.pairing_button.modified')}
    </TagStatic>
  );
};

const CustomizationNudge = ({ state, nudgeType, ingredient = '' }: Customization) => {
  const store = useT9n('store');
  const card = useT9n('storefront.product_card');
  const isCustomized = state === 'customized';
  const text = card.translateRaw(`storefront.product_card.customisation_button.${isCustomized ? '' : 'un'}modified`);
  const spoken = isCustomized
    ? store.translateRaw('store.meal_card.accessibility.customization.confirmed', { 'ingredient title': ingredient })
    : store.translateRaw('store.meal_card.accessibility.customization.nudge');

  return (
    <TagStatic
      size="xs"
      {...(isCustomized ? { type: 'subtle', variant: 'v3' } : { type: 'strong', variant: 'v0' })}
      {...(nudgeType === 'icon_only'
        ? { iconOnly: 'ArrowsUpDown45Outline16' }
        : { leadingIcon: 'ArrowsUpDown45Outline16', children: text })}
      accessibilityLabel={spoken}
    />
  );
};

interface Props {
  pairingIds: readonly string[];
  customization: Customization | undefined;
  style: StyleProp<ViewStyle>;
}

/** Tells that the product was customised, else that something is paired with it, else that it can be customised. */
export const SmallCardNudges = ({ pairingIds, customization, style }: Props) => {
  const draw = (testID: string, nudge: ReactNode) => (
    <View style={style} testID={testID}>
      {nudge}
    </View>
  );
  if (pairingIds.length > 0 && customization?.state !== 'customized') {
    return draw('paired-nudge', <PairedNudge pairingIds={pairingIds} />);
  }
  return customization
    ? draw(`customization-nudge-${customization.state}`, <CustomizationNudge {...customization} />)
    : null;
};
