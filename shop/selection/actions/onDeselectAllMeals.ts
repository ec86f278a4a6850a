import { change } from '../changes';
import type { SelectedProduct, UpdateSelection } from '../selectionState';
import { isPairedWith } from './pairing';

/** Takes out every meal and what came with it; the other add-ons stay. */
export const onDeselectAllMeals = (update: UpdateSelection) => (): void =>
  update((state) => {
    const { selection } = state;
    if (!selection) return {};
    const { selections, config } = selection;
    // What the customer has just added has no SKU yet, and may be a meal.
    const isAddOn = ({ legacyProductSku }: SelectedProduct) =>
      Boolean(legacyProductSku) && legacyProductSku !== config.handle;
    const meals = selections.filter((product) => !isAddOn(product));
    const kept = selections.filter((product) => isAddOn(product) && !meals.some(({ id }) => isPairedWith(product, id)));
    return change(state, { ...selection, selections: kept });
  });
