import { useEffect, useEffectEvent } from 'react';
import { BackHandler, Platform } from 'react-native';
import { useIsActing } from '../acting-instance/useIsActing';

/**
 * Answers Android's back key. The system asks the newest listener, whose root may be hidden behind another tab: therefore
 * only the root that the customer looks at listens.
 */
export const useBackKey = (onPress: () => void): void => {
  const isActing = useIsActing('back key');
  const answer = useEffectEvent(onPress);

  useEffect(() => {
    if (!isActing || Platform.OS !== 'android') return;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      answer();
      return true;
    });
    return () => subscription.remove();
  }, [isActing]);
};
