import { AppState } from 'react-native';

/** Calls back each time the app comes to the foreground: what a screen shows may have changed, or failed to load. */
export const onForeground = (callback: () => void) => {
  const subscription = AppState.addEventListener('change', (state) => {
    if (state === 'active') callback();
  });
  return () => subscription.remove();
};
