/** Makes a line of text, 20 to 24 high, as easy to hit as a button, without taking more room. */
export const LINE_HIT_SLOP = { top: 12, bottom: 12 } as const;
