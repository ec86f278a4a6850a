import type { SelectedProduct, Selection, SelectionState } from './selectionState';

type Keyed<Entry> = Readonly<Record<string, Entry | undefined>>;

const nothing: Keyed<never> = {};

/** Every card looks its product up, so a list is keyed once for as long as it stays the same. */
const createMapSelector = <Entry extends object>(
  getList: (selection: Selection) => readonly Entry[] | null | undefined,
  getKey: (entry: Entry) => string,
) => {
  const maps = new WeakMap<readonly Entry[], Keyed<Entry>>();
  return ({ selection }: Pick<SelectionState, 'selection'>): Keyed<Entry> => {
    const list = selection && getList(selection);
    if (!list) return nothing;
    const known = maps.get(list);
    if (known) return known;
    const map = Object.fromEntries(list.map((entry) => [getKey(entry), entry]));
    maps.set(list, map);
    return map;
  };
};

export const selectionsMapSelector = createMapSelector(
  ({ selections }) => selections,
  ({ id }) => id,
);
export const pricesMapSelector = createMapSelector(
  ({ prices }) => prices,
  ({ productId }) => productId,
);
export const actionOverridesMapSelector = createMapSelector(
  ({ actionOverrides }) => actionOverrides?.productOverrides,
  ({ productId }) => productId,
);
export const productAvailabilityMapSelector = createMapSelector(
  ({ productAvailability }) => productAvailability,
  ({ id }) => id,
);

/** A line that the customer has just added has no SKU yet, and counts as an add-on until the gateway's cart comes. */
export const isMealOf = ({ config }: Selection, { legacyProductSku }: SelectedProduct) =>
  legacyProductSku === config.handle;

const createTotalSelector =
  (isCounted: (selection: Selection, product: SelectedProduct) => boolean) =>
  ({ selection }: Pick<SelectionState, 'selection'>): number =>
    selection?.selections.reduce(
      (total, product) => (isCounted(selection, product) ? total + product.quantity : total),
      0,
    ) ?? 0;

export const totalQuantitySelector = createTotalSelector(() => true);
export const totalMealKitItemsSelector = createTotalSelector(isMealOf);
export const totalAddonsItemsSelector = createTotalSelector((selection, product) => !isMealOf(selection, product));

export const configSelector = ({ selection }: Pick<SelectionState, 'selection'>) => selection?.config;
