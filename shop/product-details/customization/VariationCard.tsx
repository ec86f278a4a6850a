/*
 * Renders one variation of a meal as a selectable card with its name, amount and price per
 * serving. A press is tracked first and then takes one of two paths: it swaps the course in the
 * box if the current choice is already there, or else just records the new choice with the parent.
 * Ready-to-eat meals get a smaller card without a picture.
 */
import type { ShoppableProductDetailsFragment } from '@graphql';
import { useIsReadyToEat } from '@libs/brand-variants/useIsReadyToEat';
import { Card, useVantileStyles } from '@libs/design-system';
import { View } from 'react-native';
import { useMealSelection } from '../../selection/useMealSelection';
import { CardPrice } from './CardPrice';
import { stylesConfig } from './cards.styles';
import { isInBox, useIsChoiceDisabled } from './choiceState';
import { ProductImage } from './ProductImage';
import { ProductInfo } from './ProductInfo';
import { useCarouselTracking } from './useCarouselTracking';

export type Variation = NonNullable<ShoppableProductDetailsFragment['customization']>['group']['variations'][number];

interface Props {
  variation: Variation;
  /**
   * The id of the variation chosen now. It marks the selected card and is also the course that a
   * swap replaces.
   */
  selectedCustomization: string;
  setSelectedCustomization: (variationId: string) => void;
}

/** The meal with another main ingredient. */
export const VariationCard = ({
  variation: { id, customization },
  selectedCustomization,
  setSelectedCustomization,
}: Props) => {
  const styles = useVantileStyles(stylesConfig);
  const isReadyToEat = useIsReadyToEat();
  const isDisabled = useIsChoiceDisabled();
  const { trackCustomizationCarouselClick } = useCarouselTracking();
  const { title, ingredient } = customization ?? {};
  // Uses || rather than ??, so that an empty title also gives way to the ingredient's name.
  const name = title || ingredient?.name || '';

  // Reads the store through getState at the moment of the press, so the card needn't subscribe to
  // the box for this. On the swap path setSelectedCustomization is not called, and the result of
  // the swap is not awaited.
  const choose = () => {
    trackCustomizationCarouselClick(id);
    if (isInBox(selectedCustomization)) void useMealSelection.getState().onSwapCourse(selectedCustomization, id);
    else setSelectedCustomization(id);
  };

  return (
    <Card.Selectable
      variant="outlined"
      padding="none"
      selected={id === selectedCustomization}
      disabled={isDisabled}
      onPress={choose}
      style={isReadyToEat ? styles.card_small : styles.card}
    >
      {!isReadyToEat && <ProductImage image={ingredient?.image} style={styles.picture} />}
      <View style={styles.text}>
        <ProductInfo name={name} amount={ingredient?.amount} unit={ingredient?.unit} />
        <CardPrice productId={id} isPerServing />
      </View>
    </Card.Selectable>
  );
};
