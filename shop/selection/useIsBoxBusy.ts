import { useDeferredValue } from 'react';
import { useMealSelection } from './useMealSelection';

/**
 * Nothing can be changed without a box, nor while it is being saved. All that waits for a save follows a moment later:
 * what was pressed is drawn first.
 */
export const useIsBoxBusy = (): boolean => {
  const isBusy = useMealSelection(({ selection, isSaving }) => !selection || isSaving);
  return useDeferredValue(isBusy) && isBusy;
};
