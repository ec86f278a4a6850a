export const VERTICAL_CARD_WIDTH = 174;
export const RTE_VERTICAL_CARD_WIDTH = 140;
export const IMAGE_WIDTH = 120;
/** The margins of the only card of a carousel. */
export const PADDING_OFFSET = 32;

const GAP = 16;

export const VERTICAL_CARD_WIDTH_WITH_OFFSET = VERTICAL_CARD_WIDTH + GAP;
export const RTE_VERTICAL_CARD_WIDTH_WITH_OFFSET = RTE_VERTICAL_CARD_WIDTH + GAP;
