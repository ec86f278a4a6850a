/** The `hitSlop` of a pressable line of text, which is 20 to 24 high: it makes the touch area as high as a button's. */
export const LINE_HIT_SLOP = { top: 12, bottom: 12 } as const;
