import { type DisabledReason, ProductSubscriptionStatus, ShoppableProductState } from '@graphql';
import type { SelectionState } from './selectionState';
import {
  actionOverridesMapSelector,
  pricesMapSelector,
  productAvailabilityMapSelector,
  selectionsMapSelector,
} from './selectors';

/*
 * What the week's box says of one product: how many there are, what it costs, what the customer may do with it, and why
 * not. Every screen asks here, and redraws when an answer changes that it shows.
 */

type State = Pick<SelectionState, 'selection'>;

export const selectLine = (state: State, productId: string) => selectionsMapSelector(state)[productId];

export const selectQuantity = (state: State, productId: string): number => selectLine(state, productId)?.quantity ?? 0;

export const selectPrice = (state: State, productId: string) => pricesMapSelector(state)[productId];

export const selectSubscription = (state: State, productId: string) => {
  const { status, quantity } = selectLine(state, productId)?.subscription ?? {};
  return { status: status ?? ProductSubscriptionStatus.NotSubscribed, subscriptionQuantity: quantity ?? 0 };
};

/** Of a meal, when the box doesn't tell. */
const DEFAULT_NUMBER_OF_SERVINGS = 2;

export const selectNumberOfServings = ({ selection }: State): number =>
  selection?.config?.numberOfServings || DEFAULT_NUMBER_OF_SERVINGS;

/** What came along with a meal. */
export const selectPairedIds = ({ selection }: State, mealId: string): string[] =>
  selection?.selections.filter(({ pairedWith }) => pairedWith?.includes(mealId)).map(({ id }) => id) ?? [];

/** A product that the gateway doesn't list is neither available nor sold out. */
export const selectAvailability = (state: State, productId: string) =>
  productAvailabilityMapSelector(state)[productId]?.state;
export const selectIsAvailable = (state: State, productId: string) =>
  selectAvailability(state, productId) === ShoppableProductState.Available;
export const selectIsSoldOut = (state: State, productId: string) =>
  selectAvailability(state, productId) === ShoppableProductState.SoldOut;

type Action = 'IncreaseQuantity' | 'DecreaseQuantity' | 'Subscribe' | 'Unsubscribe';

/** What the gateway says of one action; nothing where it has no objection. */
export const selectAction = (state: State, productId: string, action: Action) =>
  actionOverridesMapSelector(state)[productId]?.actionsOverrides.find(({ type }) => type === action);

interface Permission {
  isAllowed: boolean;
  /** What the gateway gives as its reason. */
  reason?: DisabledReason | null;
}

export const selectPermission = (state: State, productId: string, action: Action): Permission => {
  const { allowed = true, reason } = selectAction(state, productId, action) ?? {};
  return { isAllowed: allowed, reason };
};

/**
 * Which of a meal and its variations a card speaks for: the one in the box, else the first that the customer can have,
 * else the meal itself, which comes first.
 */
export const selectOfferedId = (state: State, productIds: readonly string[]): string =>
  selectIdInBox(state, productIds) ??
  productIds.find((id) => selectIsAvailable(state, id) && selectPermission(state, id, 'IncreaseQuantity').isAllowed) ??
  productIds[0] ??
  '';

export const selectIdInBox = ({ selection }: State, productIds: readonly string[]): string | undefined =>
  selection?.selections.find(({ id, quantity }) => quantity > 0 && productIds.includes(id))?.id;
