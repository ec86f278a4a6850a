import { ShoppableProductState } from '@graphql';
import { productAvailabilityMapSelector, selectionsMapSelector } from '../../selection/selectors';
import { useMealSelection } from '../../selection/useMealSelection';
import type { Pairing } from './PairingCard';
import type { Variation } from './VariationCard';

interface Products {
  variations: readonly Variation[];
  pairings: readonly Pairing[];
  selectedCustomization: string;
}

/** What can be had, and what the box has already: a sold-out add-on only where it goes with the current variation. */
export const useOffer = ({ variations, pairings, selectedCustomization }: Products) => {
  const lines = useMealSelection(selectionsMapSelector);
  const availability = useMealSelection(productAvailabilityMapSelector);

  const isAvailable = (id: string) => availability[id]?.state === ShoppableProductState.Available;
  const isInBox = (id: string) => (lines[id]?.quantity ?? 0) > 0;
  const isPaired = (id: string) => isInBox(id) && Boolean(lines[id]?.pairedWith?.includes(selectedCustomization));

  return {
    variations: variations.filter(({ id }) => isAvailable(id) || isInBox(id)),
    pairings: pairings.filter(({ product: { id } }) => isAvailable(id) || isPaired(id)),
  };
};
