/*
 * Shows the variations and add-ons on offer for the loaded product. The outer component waits for
 * the product's details; the inner one sorts both lists when it mounts, passes them through
 * useOffer on each render, and draws a section for each list that isn't empty. The chosen ids
 * belong to the parent and reach the sections as props, together with their setters.
 */
import type { ShoppableProductDetailsFragment } from '@graphql';
import { useVantileStyles } from '@libs/design-system';
import { useState } from 'react';
import { View } from 'react-native';
import { selectionsMapSelector } from '../../selection/selectors';
import { useMealSelection } from '../../selection/useMealSelection';
import { useData } from '../data/DataProvider';
import { stylesConfig } from './Customization.styles';
import { PairingSection } from './PairingSection';
import { sortProductsBySelection } from './sortProductsBySelection';
import { useOffer } from './useOffer';
import { VariationSection } from './VariationSection';

export interface CustomizationProps {
  /** The variation that is shown, and that the footer would add. */
  selectedCustomization: string;
  /** The add-ons that are ticked. */
  selectedPairing: string[];
  setSelectedCustomization: (variationId: string) => void;
  setSelectedPairing: (addOnIds: string[]) => void;
  showSustainability: boolean;
  showServingSize: boolean;
}

/** Lets the customer choose a variation of the product, and add-ons that go with it. */
export const Customization = (props: CustomizationProps) => {
  const { productDetails } = useData();
  // Choices must not mount before the details are there: its state initialisers read them a single
  // time, and would otherwise keep empty lists.
  return productDetails ? <Choices {...props} shown={productDetails} /> : null;
};

const Choices = ({
  shown,
  showServingSize,
  showSustainability,
  ...choice
}: CustomizationProps & { shown: ShoppableProductDetailsFragment }) => {
  const styles = useVantileStyles(stylesConfig);
  const { selectedCustomization } = choice;
  // Sorted once, so that no card moves while the customer chooses among them.
  const [variations] = useState(() =>
    sortProductsBySelection(
      shown.customization?.group.variations ?? [],
      selectionsMapSelector(useMealSelection.getState()),
    ),
  );
  // getState() reads the box without subscribing to it, and the initialiser runs only on mount. So
  // neither a change in the box nor another selectedCustomization sorts this list again.
  const [pairings] = useState(() =>
    sortProductsBySelection(
      shown.pairings?.pair ?? [],
      selectionsMapSelector(useMealSelection.getState()),
      selectedCustomization,
    ),
  );
  // Unlike the sorting, this gets the current selectedCustomization on each render.
  const offer = useOffer({ variations, pairings, selectedCustomization });
  // Tests what is on offer, not the product's own lists, so that no empty container is left
  // behind. It has to stay below the hooks, which must run in the same order on each render.
  if (!offer.variations.length && !offer.pairings.length) return null;

  return (
    <View style={styles.choices}>
      {offer.variations.length > 0 && (
        <VariationSection
          {...choice}
          variations={offer.variations}
          headline={shown.customization?.group.headline}
          showServingSize={showServingSize}
        />
      )}
      {offer.pairings.length > 0 && (
        <PairingSection {...choice} pairings={offer.pairings} showSustainability={showSustainability} />
      )}
    </View>
  );
};
