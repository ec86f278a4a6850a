export const CAROUSEL_DIMENSIONS = { SCREEN_WIDTH_RATIO: 0.8, MAX_ITEM_WIDTH: 500 } as const;

/** Leaves the next card in sight, and grows no card too wide on a tablet. */
export const calculateItemWidth = (windowWidth: number) => {
  const { SCREEN_WIDTH_RATIO, MAX_ITEM_WIDTH } = CAROUSEL_DIMENSIONS;
  const width = windowWidth * SCREEN_WIDTH_RATIO;
  return Number.isNaN(width) ? MAX_ITEM_WIDTH : Math.min(width, MAX_ITEM_WIDTH);
};
