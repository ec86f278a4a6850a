/** What a check of the customer's input has found. */
export type FieldState = 'default' | 'positive' | 'negative';

/** Tokens that depend on the state have its name before their last part; the default state has no part of its own. */
export const getStatePrefix = (state: FieldState) => (state === 'default' ? '' : (`${state}.` as const));
