import { startTransition, useEffect, useRef, useState } from 'react';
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
  // React would run a component to find out that it stays as it is, and there is one for each card.
  const known = useRef(isBusy);

  useEffect(() => {
    const follow = () => {
      if (known.current === getIsBusy()) return;
      known.current = !known.current;
      if (known.current) startTransition(() => setIsBusy(true));
      else setIsBusy(false);
    };
    follow(); // It may have changed since this was drawn.
    return useMealSelection.subscribe(follow);
  }, []);

  return isBusy;
};
