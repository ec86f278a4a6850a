/** What a check of the customer's input has found. */
export type FieldState = 'default' | 'positive' | 'negative';

/** For token paths such as "border.default", which is "border.negative.default" in that state. */
export const getStatePrefix = (state: FieldState) => (state === 'default' ? '' : (`${state}.` as const));
