export interface Point {
  x: number;
  y: number;
}

interface Placement {
  windowWidth: number;
  /** The height of the phone's status bar. */
  topInset: number;
  /** The least room beside the menu. */
  edge: number;
  /** Between the anchor and the menu. */
  gap: number;
  /** The lower right corner of the button that opened the menu. */
  anchor?: Point;
}

export const MIN_MENU_WIDTH = 220;
export const MAX_MENU_WIDTH = 280;
const SHARE_OF_WINDOW = 0.7;

/** Places the menu below its button, right edge below right edge; without a button, in the upper right corner. */
export const placeMenu = ({ windowWidth, topInset, edge, gap, anchor }: Placement) => {
  if (!anchor) return { top: topInset + edge, right: edge };
  const width = SHARE_OF_WINDOW * (windowWidth - 2 * edge);
  return {
    width: Math.min(Math.max(MIN_MENU_WIDTH, width), MAX_MENU_WIDTH),
    top: anchor.y + gap,
    right: Math.max(edge, windowWidth - anchor.x),
  };
};
