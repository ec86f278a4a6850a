import { selectionsMapSelector } from '../../selection/selectors';
import { useMealSelection } from '../../selection/useMealSelection';
import { useData } from '../data/DataProvider';

/** Nothing can be chosen while the box is being saved, nor for a week that is skipped. */
export const useIsChoiceDisabled = (): boolean => {
  const isSaving = useMealSelection((state) => state.isSaving);
  return useData().variant === 'PAUSED' || isSaving;
};

/** Of a product in the box every choice changes the box; else it only counts once the product is added. */
export const isInBox = (productId: string): boolean =>
  (selectionsMapSelector(useMealSelection.getState())[productId]?.quantity ?? 0) > 0;
