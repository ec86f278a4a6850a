import { useEffect, useEffectEvent } from 'react';
import { BackHandler, Platform } from 'react-native';
import { useIsActing } from '../acting-instance/useIsActing';

/**
 * Answers Android's back key, instead of all others that would. The system asks the newest listener first, though its root
 * may lie hidden behind a tab: the one that acts therefore always listens anew.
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
