interface DropdownPlace {
  placement: 'top' | 'bottom';
  top?: number;
  bottom?: number;
}

/** Keeps the panel off the label, which stands on the trigger's upper edge. */
const DISTANCE_ABOVE = 12;

/**
 * Puts the panel below its trigger, or above when only there it fits. Where neither side has room for it, it stays
 * inside the window and covers a part of the trigger.
 */
export const getDropdownState = (
  triggerHeight: number,
  triggerTop: number,
  panelHeight: number,
  _windowWidth: number,
  windowHeight: number,
): DropdownPlace => {
  const below = triggerTop + triggerHeight;
  if (below + panelHeight <= windowHeight) return { placement: 'bottom', top: Math.max(below, 0) };
  if (panelHeight + DISTANCE_ABOVE <= triggerTop) {
    return { placement: 'top', bottom: Math.max(windowHeight - triggerTop + DISTANCE_ABOVE, 0) };
  }
  return { placement: 'bottom', top: Math.max(windowHeight - panelHeight, 0) };
};
