import { useEffect, useEffectEvent } from 'react';
import { useIsFirstBoxDelivered } from './useIsFirstBoxDelivered';
import { useOnboardingFeatureFlag } from './useOnboardingFeatureFlag';

/**
 * News are for those who knew the app before. Who waits for the first box is new to all of it, and will not be asked
 * again on this device; neither will a customer whose subscription can't be read.
 */
export const useShouldShowAppOnboarding = () => {
  const { shouldShow, markAsShown } = useOnboardingFeatureFlag();
  const { firstBoxDelivered, error } = useIsFirstBoxDelivered({ enabled: shouldShow });
  const isOver = shouldShow && (firstBoxDelivered === false || !!error);

  const retire = useEffectEvent(markAsShown);
  useEffect(() => {
    if (isOver) retire();
  }, [isOver]);

  return { showOnboarding: shouldShow && !isOver && firstBoxDelivered === true, markAsShown };
};
