import { maskSecrets } from '@bridge/maskSecrets';
import { PlanDataAccess } from '@bridge/repositories/plan';
import { useEffect, useRef } from 'react';
import { deepLinkQueue } from './deepLinkQueue';

interface Options {
  waitForPlan?: boolean;
  customReadinessCheck?: () => boolean;
}

/** A stack calls it to release waiting links as soon as the data is there that it needs to follow them. */
export const useDeepLinkReady = ({ waitForPlan = true, customReadinessCheck }: Options = {}) => {
  'use no memo'; // The compiler would keep the first result for ever.
  const hasSignaledReady = useRef(false);
  const plan = PlanDataAccess.queries.usePlanId();
  const subscription = PlanDataAccess.queries.useSubscriptionId();
  const { data: planId, isSuccess: isPlanIdReady, error: planIdError } = plan;
  const { data: subscriptionId, isSuccess: isSubscriptionIdReady, error: subscriptionIdError } = subscription;

  useEffect(() => {
    console.warn('[useDeepLinkReady] Effect triggered with conditions:', {
      hasSignaledReady: hasSignaledReady.current,
      waitForPlan,
      isPlanIdReady,
      isSubscriptionIdReady,
      planId,
      subscriptionId,
      planIdError,
      subscriptionIdError,
      // A link may hold a token that signs the customer in.
      queueState: maskSecrets(deepLinkQueue.getDebugState()),
    });
    if (hasSignaledReady.current) {
      console.warn('[useDeepLinkReady] Already signaled ready, skipping');
      return;
    }
    if (planIdError || subscriptionIdError) {
      console.warn('[useDeepLinkReady] Plan data errors:', { planIdError, subscriptionIdError });
    }

    const isPlanKnown = isPlanIdReady && isSubscriptionIdReady && Boolean(planId) && Boolean(subscriptionId);
    const planReady = !waitForPlan || isPlanKnown;
    const customReady = customReadinessCheck?.() ?? true;
    const willSignalReady = planReady && customReady;
    console.warn('[useDeepLinkReady] Readiness check:', { planReady, customReady, waitForPlan, willSignalReady });
    if (!willSignalReady) {
      console.warn('[useDeepLinkReady] Not ready yet, waiting...');
      return;
    }
    console.warn('[useDeepLinkReady] Essential data ready, signaling deeplink queue');
    console.warn('[useDeepLinkReady] Plan ready:', planReady, 'Custom ready:', customReady);
    console.warn('[useDeepLinkReady] Plan data:', { planId, subscriptionId });
    hasSignaledReady.current = true;
    deepLinkQueue.setReady();
  }, [
    waitForPlan,
    isPlanIdReady,
    isSubscriptionIdReady,
    planId,
    subscriptionId,
    customReadinessCheck,
    planIdError,
    subscriptionIdError,
  ]);

  return { isReady: hasSignaledReady.current, queueDebug: deepLinkQueue.getDebugState() };
};
