import { useApolloClient } from '@apollo/client/react';
import type { SelectionState } from '../selection/selectionState';
import { useMealSelection } from '../selection/useMealSelection';

/** Loads the deliveries of every mounted home screen anew. Each shows its own failure. */
export const useRefetchDeliveries = () => {
  const client = useApolloClient();
  return async (): Promise<void> => {
    const queries = [...client.getObservableQueries()].filter(({ queryName }) => queryName === 'GetHomeDeliveries');
    await Promise.allSettled(queries.map((query) => query.refetch()));
  };
};

const isSaving = ({ changes, otherBoxes }: SelectionState) =>
  [{ changes }, ...otherBoxes].some((box) => box.changes.waiting.size > 0);

/** Android's back key and a swipe don't wait for a save, as the store's back button does. */
const waitForSaves = () =>
  new Promise<void>((resolve) => {
    if (!isSaving(useMealSelection.getState())) return resolve();
    const stop = useMealSelection.subscribe((state) => {
      if (isSaving(state)) return;
      stop();
      resolve();
    });
  });

/** Brings the home screens up to date for a customer who returns to them; without a box nothing can have changed. */
export const useRefetchDeliveriesOnSelection = () => {
  const refetchDeliveries = useRefetchDeliveries();
  return async (): Promise<void> => {
    if (!useMealSelection.getState().selection) return;
    await waitForSaves();
    await refetchDeliveries();
  };
};
