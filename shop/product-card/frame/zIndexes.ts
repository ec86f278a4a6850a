/** What lies over the picture of a card, from the lowest to the highest. */
export const Z_INDEXES = { label: 10, nudge: 20, favorite: 100 } as const;
