import { startTransition, useEffect, useRef, useState } from 'react';
import { useMealSelection } from './useMealSelection';

const getIsBusy = () => {
  const { selection, isSaving, isRenewing = false } = useMealSelection.getState();
  return !selection || isSaving || isRenewing;
};

/**
 * Whether the buttons of all cards are disabled: there is no box yet, or it is being renewed or saved. They are redrawn
 * with a low priority, after the card that was pressed.
 */
export const useIsBoxBusy = (): boolean => {
  const [isBusy, setIsBusy] = useState(getIsBusy);
  // To set an unchanged state would still run the component, once for each card.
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
