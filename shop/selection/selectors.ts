import { type ProductPricingFragment, UpdateCartErrorType } from '@graphql';
import type { SelectedProduct, Selection, SelectionState } from './selectionState';

type State = Pick<SelectionState, 'selection'>;
type Index<Entry> = Readonly<Record<string, Entry | undefined>>;

const nothing: Index<never> = {};

/** Every card looks up its own product, so each list is indexed only once. */
const createIndex = <Entry extends object>(getKey: (entry: Entry) => string) => {
  const indexes = new WeakMap<readonly Entry[], Index<Entry>>();
  return (list: readonly Entry[] | null | undefined): Index<Entry> => {
    if (!list) return nothing;
    const known = indexes.get(list);
    if (known) return known;
    const index = Object.fromEntries(list.map((entry) => [getKey(entry), entry]));
    indexes.set(list, index);
    return index;
  };
};

type ListOf<Key extends keyof Selection> = NonNullable<Selection[Key]>;

const indexLines = createIndex(({ id }: SelectedProduct) => id);
const indexAvailability = createIndex(({ id }: ListOf<'productAvailability'>[number]) => id);
export const indexPrices = createIndex(({ productId }: ProductPricingFragment) => productId);
export const indexActions = createIndex(
  ({ productId }: ListOf<'actionOverrides'>['productOverrides'][number]) => productId,
);

export const selectionsMapSelector = ({ selection }: State) => indexLines(selection?.selections);
export const pricesMapSelector = ({ selection }: State) => indexPrices(selection?.prices);
export const actionOverridesMapSelector = ({ selection }: State) =>
  indexActions(selection?.actionOverrides?.productOverrides);
export const productAvailabilityMapSelector = ({ selection }: State) =>
  indexAvailability(selection?.productAvailability);

/** A line that the customer has just added has no SKU yet, and counts as an add-on until the gateway's cart comes. */
export const isMealOf = ({ config }: Selection, { legacyProductSku }: SelectedProduct) =>
  legacyProductSku === config.handle;

const createTotalSelector =
  (isCounted: (selection: Selection, product: SelectedProduct) => boolean) =>
  ({ selection }: State): number =>
    selection?.selections.reduce(
      (total, product) => (isCounted(selection, product) ? total + product.quantity : total),
      0,
    ) ?? 0;

export const totalQuantitySelector = createTotalSelector(() => true);
export const totalMealKitItemsSelector = createTotalSelector(isMealOf);
export const totalAddonsItemsSelector = createTotalSelector((selection, product) => !isMealOf(selection, product));

/** The last save was refused because the week's cut-off has passed. */
export const isClosedSelector = ({ errors }: Pick<SelectionState, 'errors'>) =>
  errors?.some(({ type }) => type === UpdateCartErrorType.PostCutOff) ?? false;

/** Whether the week's own box is there to be changed. */
export const createHasBoxSelector =
  (weekId: string) =>
  ({ selection, owner }: Pick<SelectionState, 'selection' | 'owner'>): boolean =>
    selection !== undefined && owner.weekId === weekId;

export const configSelector = ({ selection }: State) => selection?.config;
