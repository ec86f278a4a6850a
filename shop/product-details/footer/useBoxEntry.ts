import type { DisabledReason } from '@graphql';
import { actionOverridesMapSelector, selectionsMapSelector } from '../../selection/selectors';
import { useMealSelection } from '../../selection/useMealSelection';

interface Permission {
  isDisabled: boolean;
  reason?: DisabledReason | null;
}

/** A product as the week's box has it, and what the gateway lets the customer do with it. */
export const useBoxEntry = (productId: string) => {
  const entry = useMealSelection((state) => selectionsMapSelector(state)[productId]);
  const overrides = useMealSelection((state) => actionOverridesMapSelector(state)[productId]?.actionsOverrides);
  // Without a box there is nothing that a press could change.
  const isBusy = useMealSelection(({ selection, isSaving }) => !selection || isSaving);

  const getPermission = (action: 'IncreaseQuantity' | 'DecreaseQuantity'): Permission => {
    const { allowed, reason } = overrides?.find(({ type }) => type === action) ?? {};
    return { isDisabled: allowed === false || isBusy, reason };
  };

  return {
    quantity: entry?.quantity ?? 0,
    subscriptionStatus: entry?.subscription?.status,
    productSku: entry?.legacyProductSku ?? '',
    increase: getPermission('IncreaseQuantity'),
    decrease: getPermission('DecreaseQuantity'),
  };
};
