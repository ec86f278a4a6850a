type Keyed = { id: string } | { productId: string };

const getKey = (entry: Keyed) => ('productId' in entry ? entry.productId : entry.id);

const positions = new WeakMap<readonly Keyed[], Map<string, number>>();

/** Built once for each list: every card on screen looks its products up after every change of the box. */
const getPositions = (list: readonly Keyed[]) => {
  let known = positions.get(list);
  if (!known) {
    known = new Map();
    for (const [position, entry] of list.entries()) {
      const key = getKey(entry);
      if (!known.has(key)) known.set(key, position);
    }
    positions.set(list, known);
  }
  return known;
};

/** The entry of the list that comes first among those of the products. */
export const findFirst = <Entry extends Keyed>(
  list: readonly Entry[] | null | undefined,
  productIds: readonly string[],
): Entry | undefined => {
  if (!list) return undefined;
  const known = getPositions(list);
  let first = list.length;
  for (const id of productIds) first = Math.min(first, known.get(id) ?? first);
  return list[first];
};
