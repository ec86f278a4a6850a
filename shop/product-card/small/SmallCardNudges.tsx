/*
 * Reduces a product's pairings and customization data to a single tag, or to nothing. The
 * customization is first turned into a small state object, and that state is then weighed against
 * the number of pairings to choose which tag component is rendered. Both tags take their visible
 * text from one translation namespace and their spoken label from another, so the two wordings are
 * separate keys.
 */
import type { ShoppableProductCardFragment } from '@graphql';
import { TagStatic } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

interface Customization {
  state: 'customizable' | 'customized';
  /** A variation that is shown without being in the box has an icon without a text. */
  nudgeType: 'icon_and_text' | 'icon_only';
  ingredient?: string;
}

const getCustomizationNudge = (
  customization: ShoppableProductCardFragment['customization'],
  isSelected: boolean,
): Customization | undefined => {
  // A missing customization, a missing group and an empty variation list all end here, so an
  // object is returned only for a product that has at least one variation.
  if (!customization?.group?.variations?.length) return undefined;
  // A default product is 'customizable' with a text, selected or not. One that isn't the default
  // is 'customized' with a text while selected, and 'customizable' with the icon alone otherwise.
  const { isDefault, ingredient } = customization;
  return {
    state: !isDefault && isSelected ? 'customized' : 'customizable',
    nudgeType: isDefault || isSelected ? 'icon_and_text' : 'icon_only',
    ingredient: ingredient?.name,
  };
};

/**
 * Expects at least one id, which the caller checks: an empty list would be spoken with the second
 * key and an amount of 0.
 */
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
  // The state completes the key: 'customized' ends it in 'customisation_button.modified',
  // 'customizable' in 'customisation_button.unmodified'.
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
  customization: ShoppableProductCardFragment['customization'];
  isSelected: boolean;
  style: StyleProp<ViewStyle>;
}

/** One mark at most: the product was customised, else it has pairings, else it can be customised. */
export const SmallCardNudges = ({ pairingIds, isSelected, style, ...product }: Props) => {
  const customization = getCustomizationNudge(product.customization, isSelected);
  const draw = (testID: string, nudge: ReactNode) => (
    <View style={style} testID={testID}>
      {nudge}
    </View>
  );
  // For a product without variations customization is undefined, which also differs from
  // 'customized', so its pairings are still shown.
  if (pairingIds.length > 0 && customization?.state !== 'customized') {
    return draw('paired-nudge', <PairedNudge pairingIds={pairingIds} />);
  }
  return customization
    ? draw(`customization-nudge-${customization.state}`, <CustomizationNudge {...customization} />)
    : null;
};
