import { produce } from 'immer';
import { change } from '../changes';
import type { ActionOverrides, SelectedProduct, Selection, UpdateSelection } from '../selectionState';
import { indexActions } from '../selectors';

export const DEFAULT_STEP = 1;
export const PRODUCT_NOT_FOUND = -1;

type QuantityAction = 'IncreaseQuantity' | 'DecreaseQuantity';

/** By how much an action changes a product's quantity; some are sold by twos. */
export const findNextQuantity = (actionOverrides: ActionOverrides, productId: string, type: QuantityAction): number => {
  const product = indexActions(actionOverrides?.productOverrides)[productId];
  const action = product?.actionsOverrides.find((override) => override.type === type);
  return (action && 'step' in action && action.step) || DEFAULT_STEP;
};

export const stepUp = (actionOverrides: ActionOverrides, productId: string) =>
  findNextQuantity(actionOverrides, productId, 'IncreaseQuantity');

export const stepDown = (actionOverrides: ActionOverrides, productId: string) =>
  findNextQuantity(actionOverrides, productId, 'DecreaseQuantity');

export const findProductInSelection = (productId: string, selection?: Selection): [number, SelectedProduct?] => {
  const index = selection?.selections.findIndex(({ id }) => id === productId) ?? PRODUCT_NOT_FOUND;
  return [index, selection?.selections[index]];
};

export const logWarnProductNotFound = (productId: string) =>
  console.warn(`Unexpected behaviour. Product ${productId} was not found in the selection.`);

type Change<Product> = (
  index: number,
  product: Product,
  products: SelectedProduct[],
  actionOverrides: ActionOverrides,
) => void;

interface PerformProductAction {
  (update: UpdateSelection, productId: string, change: Change<SelectedProduct>): void;
  (
    update: UpdateSelection,
    productId: string,
    change: Change<SelectedProduct | undefined>,
    warnWhenMissing: boolean,
  ): void;
}

/** Lets a change work on a copy of the products. Those that it doesn't touch stay the same objects: no card redraws. */
export const performProductAction: PerformProductAction = (
  update: UpdateSelection,
  productId: string,
  act: Change<never>,
  warnWhenMissing = true,
) =>
  update((state) => {
    const { selection } = state;
    if (!selection) return {};
    const [index] = findProductInSelection(productId, selection);
    if (index === PRODUCT_NOT_FOUND && warnWhenMissing) {
      logWarnProductNotFound(productId);
      return {};
    }
    const selections = produce(selection.selections, (products) => {
      act(index, products[index] as never, products, selection.actionOverrides);
    });
    return change(state, { ...selection, selections });
  });
