import { PlanDataAccess } from '@bridge/repositories/plan';
import { UpdateCartErrorType } from '@graphql';
import { isQuiet, show, startWith } from './changes';
import { type Box, emptyBox, type Owner, type SelectionState } from './selectionState';

/*
 * Each week has a box of its own. The customer may go to another week while a save is still on its way: the box that they
 * left stays in `otherBoxes` then, where the answer finds it, and is there again when they come back.
 */

export const getOwner = (weekId?: string): Owner => ({ weekId, planId: PlanDataAccess.queries.peekPlanId() });

export const isOf =
  ({ weekId, planId }: Owner) =>
  ({ owner }: Box) =>
    owner.weekId === weekId && owner.planId === planId;

export const findBox = (state: SelectionState, owner: Owner): Box =>
  [state, ...state.otherBoxes].find(isOf(owner)) ?? { ...emptyBox, owner };

/**
 * What stays of the box that the customer leaves. Where all is saved, that is only how many changes it had: the rest is
 * loaded again at the next visit, whose changes are numbered from there on. A late answer would else pass for one of them.
 */
const leave = ({ otherBoxes: _others, isRenewing: _isRenewing, ...box }: SelectionState): Box[] => {
  const { owner, changes } = box;
  if (!owner.weekId) return [];
  const isSaved = isQuiet(changes) && changes.doubts.length === 0;
  // Its errors have been dealt with. One that says that the week has closed would load the store anew, over and over.
  return [isSaved ? { ...emptyBox, owner, changes: startWith(changes) } : { ...box, errors: undefined }];
};

/**
 * Goes back to what the gateway has, where the customer's selection is too small for a box. They are asked about that when
 * they leave the store; this is for whoever got away without the question.
 */
export const dropTooSmall = (box: Box): Box => ({
  ...box,
  ...show(box, { ...box.changes, standing: box.changes.stored }),
  // That was about what is given up. What the gateway has may be too small as well, such as after a resize.
  errors: box.errors?.filter(({ type }) => type !== UpdateCartErrorType.BelowMinimum),
});

export const closeBox = (state: SelectionState): SelectionState => ({
  ...emptyBox,
  changes: startWith(state.changes),
  otherBoxes: [...state.otherBoxes, ...leave(state)],
});

/** Puts the box of another week in front of the customer. */
export const openBox = (state: SelectionState, owner: Owner): SelectionState => {
  if (isOf(owner)(state)) return state;
  const { otherBoxes } = closeBox(state);
  const box = findBox({ ...state, otherBoxes }, owner);
  return { ...dropTooSmall(box), otherBoxes: otherBoxes.filter((other) => other !== box) };
};

/** Changes one box, be it the one that the customer sees or one that they left. */
export const inBox =
  (owner: Owner, step: (box: Box) => Partial<Box>) =>
  (state: SelectionState): Partial<SelectionState> =>
    isOf(owner)(state)
      ? step(state)
      : { otherBoxes: state.otherBoxes.map((box) => (isOf(owner)(box) ? { ...box, ...step(box) } : box)) };
