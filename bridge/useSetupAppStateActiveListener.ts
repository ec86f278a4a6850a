import { useEffect } from 'react';
import { AppState } from 'react-native';

/** Calls back each time the app comes to the foreground. */
export const useSetupAppStateActiveListener = (callback: () => void) => {
  useEffect(() => {
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'active') callback();
    });
    return () => subscription.remove();
  }, [callback]);
};
