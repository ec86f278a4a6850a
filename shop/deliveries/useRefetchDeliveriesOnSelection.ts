import { useMealSelection } from '../selection/useMealSelection';
import { useRefetchDeliveries } from './useRefetchDeliveries';

/** Brings the home screens up to date before the customer returns to them; without a box nothing can have changed. */
export const useRefetchDeliveriesOnSelection = () => {
  const refetchDeliveries = useRefetchDeliveries();
  return async (): Promise<void> => {
    if (useMealSelection.getState().selection) await refetchDeliveries();
  };
};
