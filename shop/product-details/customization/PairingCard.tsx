/*
 * Draws one add-on with its picture, name, price and checkbox, upright or, when a width is given,
 * lying flat. A tick takes one of two paths: while the meal is not in the box, it only changes the
 * list that the parent holds; once the meal is in the box, it changes the box through the
 * selection store. The card keeps no ticked state of its own, so the checkbox changes only when a
 * new selectedPairing comes in.
 */
import type { ShoppableProductDetailsFragment } from '@graphql';
import { Card, Checkbox, useVantileStyles } from '@libs/design-system';
import { Pressable, View } from 'react-native';
import { ageVerificationInterception } from '../../selection/interceptions';
import { useMealSelection } from '../../selection/useMealSelection';
import { CardPrice } from './CardPrice';
import { stylesConfig } from './cards.styles';
import { isInBox, useIsChoiceDisabled } from './choiceState';
import { ProductImage } from './ProductImage';
import { ProductInfo } from './ProductInfo';
import { useCarouselTracking } from './useCarouselTracking';

/**
 * Both pairings and its pair list can be null, so each level is stripped of null before the
 * element type is taken.
 */
export type Pairing = NonNullable<NonNullable<ShoppableProductDetailsFragment['pairings']>['pair']>[number];

interface Props {
  pairing: Pairing;
  selectedCustomization: string;
  /** All add-ons that are ticked. */
  selectedPairing: string[];
  setSelectedPairing: (addOnIds: string[]) => void;
  openDetails: (addOnId: string) => void;
  /** Set for the only card of its carousel, which is as wide as the screen. */
  horizontalCardWidth?: number;
}

/**
 * Handles a rejected age check: the press then ends without attaching the add-on, and no unhandled
 * rejection is left.
 */
const ignoreRefusal = () => undefined;

/** An add-on that goes with the meal. Its checkbox chooses it; a press elsewhere opens its details. */
export const PairingCard = ({
  pairing: { product: addOn },
  selectedCustomization,
  selectedPairing,
  setSelectedPairing,
  openDetails,
  horizontalCardWidth,
}: Props) => {
  const styles = useVantileStyles(stylesConfig);
  const isDisabled = useIsChoiceDisabled();
  const { trackAddonPairingCarouselSelect } = useCarouselTracking();
  const { id, product } = addOn;
  const isSelected = selectedPairing.includes(id);
  // Compared with undefined rather than tested for truth, so any number selects the flat layout,
  // even 0.
  const isHorizontal = horizontalCardWidth !== undefined;

  const tick = () => {
    // Read at the time of the press, so the card needn't subscribe to the store for these actions.
    const { onAttachPairing, onRemoveProduct } = useMealSelection.getState();
    const attach = () => onAttachPairing(selectedCustomization, id);
    // Reports ticking, but not unticking: isSelected still holds the value from before the press.
    if (!isSelected) trackAddonPairingCarouselSelect(id);
    // Hands the parent a new, complete list: with 'a' and 'b' ticked, a press on 'b' leaves only
    // 'a', and a press on 'c' gives 'a', 'b', 'c'. The branches after this one leave that list
    // alone and call the store instead.
    if (!isInBox(selectedCustomization)) {
      setSelectedPairing(isSelected ? selectedPairing.filter((other) => other !== id) : [...selectedPairing, id]);
    } else if (isSelected) void onRemoveProduct(id);
    else void ageVerificationInterception(product.isAlcoholic).then(attach, ignoreRefusal);
  };

  return (
    <View style={[styles.frame, isDisabled && styles.disabled]}>
      <Pressable accessibilityRole="button" disabled={isDisabled} onPress={() => openDetails(id)} style={styles.frame}>
        <Card
          variant="outlined"
          padding="none"
          style={[
            isHorizontal ? [styles.card_horizontal, { width: horizontalCardWidth }] : styles.card,
            isHorizontal && isSelected && styles.card_ticked,
          ]}
        >
          <ProductImage image={product.image} style={isHorizontal ? styles.thumbnail : styles.picture} />
          <View style={isHorizontal ? styles.text_horizontal : styles.text}>
            <ProductInfo name={product.name} />
            <CardPrice productId={id} />
          </View>
        </Card>
      </Pressable>
      {/* Beside the button, not inside it: else screen readers could not reach the checkbox. */}
      <Checkbox
        checked={isSelected}
        disabled={isDisabled}
        accessibilityLabel={product.name}
        onPress={tick}
        style={isHorizontal ? styles.checkbox_horizontal : styles.checkbox}
      />
    </View>
  );
};
