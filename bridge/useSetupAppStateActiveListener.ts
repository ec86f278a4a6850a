import { useEffect } from 'react';
import { onForeground } from './onForeground';

/** Calls back each time the app comes to the foreground, for as long as the calling screen is mounted. */
export const useSetupAppStateActiveListener = (callback: () => void) =>
  useEffect(() => onForeground(callback), [callback]);
