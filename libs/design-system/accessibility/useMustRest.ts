import { useEffect, useState } from 'react';
import { AccessibilityInfo, Platform } from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';

/** Nothing may move by itself: the customer asked for less motion, or hears the screen and would lose the place. */
export const useMustRest = () => {
  const hasLessMotion = useReducedMotion();
  const [isHeard, setIsHeard] = useState(false);

  useEffect(() => {
    // Browsers don't tell, and the toolkit then says yes.
    if (Platform.OS === 'web') return;
    const subscription = AccessibilityInfo.addEventListener('screenReaderChanged', setIsHeard);
    AccessibilityInfo.isScreenReaderEnabled().then(setIsHeard, () => undefined);
    return () => subscription.remove();
  }, []);

  return hasLessMotion || isHeard;
};
