export const CAROUSEL_DIMENSIONS = { SCREEN_WIDTH_RATIO: 0.8, MAX_ITEM_WIDTH: 500 } as const;

/** Leaves the next card in sight, and grows no card too wide on a tablet. */
export const calculateItemWidth = (windowWidth: number) =>
  Math.min(windowWidth * CAROUSEL_DIMENSIONS.SCREEN_WIDTH_RATIO, CAROUSEL_DIMENSIONS.MAX_ITEM_WIDTH);
