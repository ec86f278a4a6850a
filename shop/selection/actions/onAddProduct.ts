import { produce } from 'immer';
import { change } from '../changes';
import type { UpdateSelection } from '../selectionState';
import { logWarnProductNotFound, stepUp } from './performProductAction';
import { addPairing, isSkipped, subscribe } from './productLine';

/** `withInterceptions` reads the second argument, and may ask for the customer's age first. */
export const onAddProduct =
  (update: UpdateSelection) =>
  (productId: string, _isAlcoholic?: boolean, pairedIds: string[] = []): void =>
    update((state) => {
      const { selection } = state;
      if (!selection) {
        logWarnProductNotFound(productId);
        return {};
      }
      const { actionOverrides } = selection;
      const selections = produce(selection.selections, (products) => {
        const existing = products.find(({ id }) => id === productId);
        if (existing?.subscription && isSkipped(existing)) {
          subscribe(existing, existing.subscription.quantity);
          return;
        }

        const step = stepUp(actionOverrides, productId);
        const pairedBefore = products.filter(({ id }) => pairedIds.includes(id));
        for (const addOn of pairedBefore) {
          addPairing(addOn, productId);
          addOn.quantity += step * stepUp(actionOverrides, addOn.id);
        }
        // The product may still have a line with quantity 0, such as after its subscription was cancelled.
        if (existing) existing.quantity += step;
        else products.push({ id: productId, legacyCourseIndex: '', quantity: step });

        for (const id of pairedIds.filter((pairedId) => !products.some((product) => product.id === pairedId))) {
          products.push({
            id,
            legacyCourseIndex: id,
            quantity: stepUp(actionOverrides, id),
            pairedWith: [productId],
          });
        }
      });
      return change(state, { ...selection, selections });
    });
