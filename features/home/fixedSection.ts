/** The share of the window's height that the banners take. */
const FIXED_SECTION_HEIGHT_RATIO = 0.3;

/** Below the fixed section, and at both sides of a banner. */
export const DEFAULT_FIXED_SECTION_PADDING = 24;

/** What the title and the paddings take. */
const HEADER_HEIGHT = 140;
const LINE_HEIGHT = 24;

/** On the smallest phones, and with large texts, the share alone would leave no room for the two lines of a banner. */
export const getFixedSectionHeight = (windowHeight: number, fontScale: number) =>
  Math.max(windowHeight * FIXED_SECTION_HEIGHT_RATIO, HEADER_HEIGHT + 2 * LINE_HEIGHT * fontScale);
