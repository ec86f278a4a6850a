import { useEffect } from 'react';
import { AppState } from 'react-native';

/** Calls back each time the app comes to the foreground; gives back how to stop that. */
export const onForeground = (callback: () => void) => {
  const subscription = AppState.addEventListener('change', (state) => {
    if (state === 'active') callback();
  });
  return () => subscription.remove();
};

/** The same for a screen, while it is mounted. */
export const useSetupAppStateActiveListener = (callback: () => void) =>
  useEffect(() => onForeground(callback), [callback]);
