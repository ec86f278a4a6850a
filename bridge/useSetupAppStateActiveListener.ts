import { useEffect } from 'react';
import { onForeground } from './onForeground';

/** The same for as long as the calling screen is mounted. */
export const useSetupAppStateActiveListener = (callback: () => void) =>
  useEffect(() => onForeground(callback), [callback]);
