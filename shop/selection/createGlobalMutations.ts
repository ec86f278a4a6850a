import { PlanDataAccess } from '@bridge/repositories/plan';
import { useStorefrontStore } from '../storefront/useStorefrontStore';
import { isOutdated, refresh, restore, startWith } from './changes';
import { initialState, type Selection, type SelectionState, type UpdateSelection } from './selectionState';

/** What is known of a cart that was loaded. */
export interface Load {
  /** Left out for the week that is being shopped. */
  weekId?: string;
  /** What `getLoadMark` gave when the cart was asked for. */
  mark?: number;
}

const take = ({ changes }: SelectionState, selection: Selection, weekId?: string): Partial<SelectionState> => ({
  selection,
  owner: { weekId, planId: PlanDataAccess.queries.peekPlanId() },
  changes: startWith(changes, selection),
  isSaving: false,
});

/** A box may be held without saying whose it is. */
export const isOfOtherWeek = ({ owner }: Pick<SelectionState, 'owner'>, weekId: string) =>
  owner.weekId !== undefined && owner.weekId !== weekId;

const isOwner = ({ owner }: SelectionState, weekId?: string) =>
  owner.weekId === weekId && owner.planId === PlanDataAccess.queries.peekPlanId();

/** Everything that changes the selection but the customer's own choices. */
export const createGlobalMutations = (update: UpdateSelection) => ({
  /** Takes a cart only while none of its week is held, and the store is not on another week. */
  trySetSelection: (cart: Selection, weekId: string) =>
    update((state) => {
      const { selectedWeekId = weekId } = useStorefrontStore.getState();
      const isMissing = !state.selection || isOfOtherWeek(state, weekId);
      return isMissing && selectedWeekId === weekId ? take(state, cart, weekId) : {};
    }),

  resetSelection: () => update(({ changes }) => ({ ...initialState, changes: startWith(changes) })),

  /**
   * Takes a cart that the gateway has, so nothing is saved: a loaded one, unless the customer has moved on since, or the
   * last good one in place of a selection that is too small.
   */
  overrideSelection: (cart: Selection, { weekId, mark }: Load = {}) =>
    update((state) => {
      const { selectedWeekId = weekId } = useStorefrontStore.getState();
      if (weekId && weekId !== selectedWeekId) return {};
      if (cart === state.changes.stored?.selection) return restore(state, cart);
      if (state.selection && isOwner(state, selectedWeekId) && isOutdated(state.changes, mark)) return {};
      return { ...take(state, cart, selectedWeekId), wasSelectionChanged: false };
    }),

  /**
   * Takes what the gateway says of the products, but not their quantities. A cart that was read for a save carries the
   * number of its change.
   */
  overrideStateFields: (cart: Selection, change?: number) =>
    update((state) => refresh(state, change ?? state.changes.standing?.change, cart)),
});
