import { selectQuantity } from '../../selection/productInBox';
import { useIsBoxBusy } from '../../selection/useIsBoxBusy';
import { useMealSelection } from '../../selection/useMealSelection';
import { useData } from '../data/DataProvider';

/** Nothing can be chosen while the box is being saved, nor for a week that is skipped. */
export const useIsChoiceDisabled = (): boolean => {
  const isBusy = useIsBoxBusy();
  return useData().variant === 'PAUSED' || isBusy;
};

/**
 * Once the product is in the box, every choice changes the box at once. Before, it only counts when the product is
 * added.
 */
export const isInBox = (productId: string): boolean => selectQuantity(useMealSelection.getState(), productId) > 0;
