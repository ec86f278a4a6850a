import type { ShoppableProductCardFragment } from '@graphql';
import { getProductSelectionPrice } from '../../selection/getProductSelectionPrice';
import {
  selectIdInBox,
  selectIsSoldOut,
  selectLine,
  selectNumberOfServings,
  selectOfferedId,
  selectPairedIds,
  selectQuantity,
} from '../../selection/productInBox';
import type { SelectionState } from '../../selection/selectionState';
import { getShowTotalPrice } from '../getShowTotalPrice';
import type { BrandProps } from '../ProductCardData';

type Item = ShoppableProductCardFragment;

/** The products that one card stands for: its own and the ways to customise it. */
export const getProductIds = ({ id, customization }: Item): string[] => [
  id,
  ...(customization?.group?.variations ?? []).flatMap((variation) => (variation ? [variation.id] : [])),
];

/** What the card shows: the variation that is in the box, else the product itself. */
export const getSelectedItem = (data: Item, idInBox?: string): Item => {
  if (!idInBox || idInBox === data.id) return data;
  const variation = data.customization?.group?.variations?.find((each) => each?.id === idInBox);
  if (!variation) return data;

  const { id, isAddon, product, customization } = variation;
  return {
    ...data,
    id,
    isAddon,
    product,
    customization:
      data.customization && customization
        ? {
            ...data.customization,
            title: customization.title,
            isDefault: customization.isDefault,
            ingredient: customization.ingredient,
          }
        : data.customization,
  };
};

/**
 * All that a card shows of the box, as plain values. The card only redraws when one of them changes, not whenever the
 * gateway has sent the box again.
 */
export const selectCard = (
  state: Pick<SelectionState, 'selection'>,
  data: ShoppableProductCardFragment,
  productIds: readonly string[],
  { isReadyToEat, showTotalPrice }: BrandProps,
) => {
  const item = getSelectedItem(data, selectIdInBox(state, productIds));
  // No card shows the unit.
  const { unit: _unit, ...price } = getProductSelectionPrice(
    item.id,
    selectPairedIds(state, item.id),
    showTotalPrice ?? getShowTotalPrice(isReadyToEat, item),
    state.selection?.prices,
    state.selection?.selections,
  );
  return {
    selectedId: item.id,
    quantity: selectQuantity(state, item.id),
    // Only add-ons need it, for their subscription. A meal's changes with the size of the box, and would redraw its
    // card.
    productSku: (item.isAddon && selectLine(state, item.id)?.legacyProductSku) || '',
    isSoldOut: selectIsSoldOut(state, selectOfferedId(state, productIds)),
    numberOfServings: selectNumberOfServings(state),
    ...price,
  };
};
