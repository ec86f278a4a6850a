import { useLocalStorage } from '@bridge/localStorage';
import { useState } from 'react';

const STORAGE_KEY = 'APP_ONBOARDING_STORAGE_KEY';

/** Whether this device may still show what is new; nothing brings that back. */
export const useOnboardingFeatureFlag = () => {
  const storage = useLocalStorage();
  const [shouldShow, setShouldShow] = useState(() => storage.getBoolean(STORAGE_KEY) ?? true);

  return {
    shouldShow,
    markAsShown: () => {
      storage.set(STORAGE_KEY, false);
      setShouldShow(false);
    },
  };
};
