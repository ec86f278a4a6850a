import { type ShoppableProductCardFragment, ShoppableProductState } from '@graphql';
import type { SelectionState } from '../../selection/selectionState';
import { getProductSelectionPrice } from '../getProductSelectionPrice';
import { getShowTotalPrice } from '../getShowTotalPrice';
import type { BrandProps } from '../ProductCardData';
import { findFirst } from './findFirst';
import { getSelectedItem } from './getSelectedItem';

/** Of a meal, when the box doesn't tell. */
export const DEFAULT_NUMBER_OF_SERVINGS = 2;

type State = Pick<SelectionState, 'selection'>;

const NO_IDS: string[] = [];

export const selectPairingIds = ({ selection }: State, productId: string): string[] =>
  selection?.selections.flatMap(({ id, pairedWith }) => (pairedWith?.includes(productId) ? [id] : NO_IDS)) ?? NO_IDS;

export const selectAvailability = ({ selection }: State, productIds: readonly string[]): ShoppableProductState =>
  findFirst(selection?.productAvailability, productIds)?.state ?? ShoppableProductState.Available;

export const selectNumberOfServings = ({ selection }: State): number =>
  selection?.config?.numberOfServings || DEFAULT_NUMBER_OF_SERVINGS;

/**
 * All that a card draws from the box, as plain values: it redraws when one of them differs, and not when the gateway says
 * the same again.
 */
export const selectCard = (
  state: State,
  data: ShoppableProductCardFragment,
  productIds: readonly string[],
  { isReadyToEat, showTotalPrice }: BrandProps,
) => {
  const { selection } = state;
  const entry = findFirst(selection?.selections, productIds);
  const item = getSelectedItem(data, entry);
  const { totalPrice, totalPriceBeforeDiscount, totalDiscountPercentage } = getProductSelectionPrice(
    item.id,
    selectPairingIds(state, item.id),
    showTotalPrice ?? getShowTotalPrice(isReadyToEat, item),
    selection?.prices,
  );
  return {
    selectedId: entry?.id,
    quantity: entry?.quantity ?? 0,
    productSku: entry?.legacyProductSku ?? '',
    isSoldOut: selectAvailability(state, productIds) === ShoppableProductState.SoldOut,
    numberOfServings: selectNumberOfServings(state),
    totalPrice,
    totalPriceBeforeDiscount,
    totalDiscountPercentage,
  };
};
