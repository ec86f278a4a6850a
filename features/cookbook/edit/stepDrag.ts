/** Points from one row to the next, with texts of normal size. */
export const ITEM_HEIGHT = 130;

/** The position of the step that is being dragged, and the one where it would land if it were dropped now. */
export interface StepDrag {
  from: number;
  to: number;
}

export const getTarget = (from: number, offset: number, totalSteps: number): number =>
  Math.min(Math.max(from + Math.round(offset / ITEM_HEIGHT), 0), totalSteps - 1);

/** How far another row moves to make room for the dragged one. */
export const getShift = (index: number, { from, to }: StepDrag): number => {
  if (index > from && index <= to) return -ITEM_HEIGHT;
  return index < from && index >= to ? ITEM_HEIGHT : 0;
};
