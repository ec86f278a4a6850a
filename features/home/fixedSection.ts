/** Of the window's height. */
export const FIXED_SECTION_HEIGHT_RATIO = 0.3;

/** Below the fixed section, and at both sides of a banner. */
export const DEFAULT_FIXED_SECTION_PADDING = 24;
