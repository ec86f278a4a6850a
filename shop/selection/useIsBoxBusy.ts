import { startTransition, useEffect, useState } from 'react';
import { useMealSelection } from './useMealSelection';

const getIsBusy = () => {
  const { selection, isSaving } = useMealSelection.getState();
  return !selection || isSaving;
};

/**
 * Nothing can be changed without a box, nor while it is being saved. All that waits for a save follows a moment later:
 * what was pressed is drawn first, and alone.
 */
export const useIsBoxBusy = (): boolean => {
  const [isBusy, setIsBusy] = useState(getIsBusy);

  useEffect(() => {
    const follow = () => (getIsBusy() ? startTransition(() => setIsBusy(true)) : setIsBusy(false));
    follow(); // It may have changed since this was drawn.
    return useMealSelection.subscribe(follow);
  }, []);

  return isBusy;
};
