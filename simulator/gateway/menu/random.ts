/**
 * Turns a text seed into repeatable numbers and orderings. The text is hashed to an unsigned
 * 32-bit state, which each call of the generator advances. Changing any of this arithmetic
 * reorders the weekly menus and redraws the pictures.
 */
const hash = (text: string) => {
  let value = 2166136261;
  for (const character of text) value = Math.imul(value ^ (character.codePointAt(0) ?? 0), 16777619);
  return value >>> 0;
};

/** The same numbers from 0 up to 1 for the same seed, on every run. */
export const createRandom = (seed: string) => {
  let state = hash(seed);
  return () => {
    state = (state + 0x6d2b79f5) | 0;
    let value = Math.imul(state ^ (state >>> 15), 1 | state);
    value = (value + Math.imul(value ^ (value >>> 7), 61 | value)) ^ value;
    return ((value ^ (value >>> 14)) >>> 0) / 4294967296;
  };
};

/**
 * Draws one rank per item before sorting, so that comparisons stay consistent, and leaves the
 * given array as it was.
 */
export const shuffle = <Item>(items: readonly Item[], seed: string): Item[] => {
  const random = createRandom(seed);
  return items
    .map((item) => ({ item, rank: random() }))
    .sort((left, right) => left.rank - right.rank)
    .map(({ item }) => item);
};
