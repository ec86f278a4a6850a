import { useLocalStorage } from '@bridge/localStorage';
import { PlanDataAccess } from '@bridge/repositories/plan';
import { useCustomerSubscription } from '@libs/network/data/customer/subscriptions';
import { useEffect, useEffectEvent, useState } from 'react';

const useIsFirstBoxDelivered = ({ enabled }: { enabled: boolean }) => {
  const { data: subscriptionId = '' } = PlanDataAccess.queries.useSubscriptionId();
  const { data, error } = useCustomerSubscription(
    { subscriptionId },
    { enabled: enabled && !!subscriptionId, select: ({ firstBoxDelivered }) => !!firstBoxDelivered },
  );
  return { firstBoxDelivered: data, error };
};

const STORAGE_KEY = 'APP_ONBOARDING_STORAGE_KEY';

/** Whether this device may still show what is new; nothing brings that back. */
const useOnboardingFeatureFlag = () => {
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

/**
 * The slides are for customers who have had a box. A device on which somebody still waits for the first one never shows
 * them, and neither does one where the subscription can't be read.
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
