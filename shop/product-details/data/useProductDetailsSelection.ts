import type { ShoppableProductDetailsFragment } from '@graphql';
import { useState } from 'react';
import { useMealSelection } from '../../selection/useMealSelection';
import { followBox, startChoice } from './followBox';

/** The variation and the add-ons that a customer has chosen here. Nothing of it is in the box before it is added. */
export const useProductDetailsSelection = (
  productId: string,
  productData: ShoppableProductDetailsFragment | undefined,
  isAnchored: boolean,
) => {
  const lines = useMealSelection(({ selection }) => selection?.selections);
  const prices = useMealSelection(({ selection }) => selection?.prices);
  const [choice, setChoice] = useState(() => startChoice(productId));

  const variations = productData?.isAddon ? undefined : (productData?.customization?.group.variations ?? []);
  const variationIds = productData && variations?.map(({ id }) => id);
  // Worked out while rendering: after an effect, the customer would see the product change into its variation.
  const current = followBox(choice, { productId, lines, variationIds, isAnchored });
  if (current !== choice) setChoice(current);

  return {
    selectedCustomization: current.chosenId,
    selectedPairing: current.pairingIds,
    setSelectedCustomization: (chosenId: string) => setChoice((latest) => ({ ...latest, chosenId })),
    setSelectedPairing: (pairingIds: string[]) => setChoice((latest) => ({ ...latest, pairingIds })),
    prices,
    lines,
  };
};
