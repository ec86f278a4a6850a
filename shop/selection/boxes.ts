import { PlanDataAccess } from '@bridge/repositories/plan';
import { isQuiet, show, startWith } from './changes';
import { type Box, emptyBox, type Owner, type SelectionState } from './selectionState';

/*
 * Each week has its own box. What is on its way of one holds wherever the customer goes: it is there when they come back,
 * and its answers find it meanwhile.
 */

export const getOwner = (weekId?: string): Owner => ({ weekId, planId: PlanDataAccess.queries.peekPlanId() });

const isOf =
  ({ weekId, planId }: Owner) =>
  ({ owner }: Box) =>
    owner.weekId === weekId && owner.planId === planId;

export const findBox = (state: SelectionState, owner: Owner): Box =>
  [state, ...state.otherBoxes].find(isOf(owner)) ?? { ...emptyBox, owner };

/** A saved box is loaded anew at the next visit. Its numbers go on, so that no late answer passes for a newer one. */
const leave = ({ otherBoxes: _, ...box }: SelectionState): Box[] => {
  const { owner, changes } = box;
  if (!owner.weekId) return [];
  const isSaved = isQuiet(changes) && changes.doubts.length === 0;
  return [isSaved ? { ...emptyBox, owner, changes: startWith(changes) } : box];
};

/** Without a selection that is too small for a box: whoever comes back was not asked whether it may be dropped. */
export const dropTooSmall = (box: Box): Box => ({
  ...box,
  ...show(box, { ...box.changes, standing: box.changes.stored }),
});

export const closeBox = (state: SelectionState): SelectionState => ({
  ...emptyBox,
  changes: startWith(state.changes),
  otherBoxes: [...state.otherBoxes, ...leave(state)],
});

/** Goes to the box of a week. */
export const openBox = (state: SelectionState, owner: Owner): SelectionState => {
  if (isOf(owner)(state)) return state;
  const { otherBoxes } = closeBox(state);
  const box = findBox({ ...state, otherBoxes }, owner);
  return { ...dropTooSmall(box), otherBoxes: otherBoxes.filter((other) => other !== box) };
};

/** Lets a step change one box, be it the one that the customer sees or another. */
export const inBox =
  (owner: Owner, step: (box: Box) => Partial<Box>) =>
  (state: SelectionState): Partial<SelectionState> =>
    isOf(owner)(state)
      ? step(state)
      : { otherBoxes: state.otherBoxes.map((box) => (isOf(owner)(box) ? { ...box, ...step(box) } : box)) };
