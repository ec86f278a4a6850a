/*
 * Filters both lists against the box store. The filters build a new array on each run, and
 * useShallow hands back the earlier one while its items are the same, so unrelated changes in the
 * box cause no new render.
 */
import { useShallow } from 'zustand/react/shallow';
import { selectIsAvailable, selectLine, selectQuantity } from '../../selection/productInBox';
import { useMealSelection } from '../../selection/useMealSelection';
import type { Pairing } from './PairingCard';
import type { Variation } from './VariationCard';

interface Products {
  variations: readonly Variation[];
  pairings: readonly Pairing[];
  selectedCustomization: string;
}

/** What the carousels show: all that is available, and what is in the box although it is sold out. */
export const useOffer = ({ variations, pairings, selectedCustomization }: Products) => ({
  variations: useMealSelection(
    useShallow((box) => variations.filter(({ id }) => selectIsAvailable(box, id) || selectQuantity(box, id) > 0)),
  ),
  pairings: useMealSelection(
    useShallow((box) =>
      pairings.filter(({ product: { id } }) => {
        const { quantity = 0, pairedWith } = selectLine(box, id) ?? {};
        // A sold-out add-on stays just for its own meal: bread paired with salmon disappears once
        // tofu is selected.
        return selectIsAvailable(box, id) || (quantity > 0 && pairedWith?.includes(selectedCustomization));
      }),
    ),
  ),
});
