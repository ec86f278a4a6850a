type Json = Record<string, unknown>;

const isObject = (value: unknown): value is Json => typeof value === 'object' && value !== null;

/** For two answers to the same question, which have the same fields. The usual helpers copy or sort as they compare. */
const isSame = (held: unknown, fresh: unknown): boolean => {
  if (held === fresh) return true;
  if (!isObject(held) || !isObject(fresh) || held.length !== fresh.length) return false;
  for (const key in fresh) if (!isSame(held[key], fresh[key])) return false;
  return true;
};

/** Gives the object that is held already, where the fresh one says the same: whoever shows it need not redraw. */
export const shareUnchanged = <Value>(held: Value | undefined, fresh: Value): Value =>
  held !== undefined && isSame(held, fresh) ? held : fresh;

/** The same for each entry of a list, and for the list as a whole. */
export const shareEntries = <List extends readonly unknown[] | null | undefined>(held: List, fresh: List): List => {
  if (!held || !fresh) return fresh;
  const entries = fresh.map((entry, index) => shareUnchanged(held[index], entry));
  const isAllHeld = entries.length === held.length && entries.every((entry, index) => entry === held[index]);
  return isAllHeld ? held : (entries as unknown as List);
};
