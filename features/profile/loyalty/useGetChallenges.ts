import { LoyaltyProgramModuleFeatureFlagKeys } from '@bridge/remote-config/flagKeys';
import { useFeatureIsEnabled } from '@bridge/remote-config/useFeatureIsEnabled';
import { accessibleAndNonCancelled } from '@libs/network/data/customer/subscriptionPredicates';
import { useCustomerSubscriptions } from '@libs/network/data/customer/subscriptions';
import type { CustomerSubscription } from '@libs/network/data/customer/subscriptionTypes';
import { useChallenges } from './challenges';
import { findCurrentChallenge } from './currentChallenge';

const STATES = 'in-progress,completed,incomplete';

const getFirstRunning = ({ items = [] }: { items?: CustomerSubscription[] }) => accessibleAndNonCancelled(items)[0]?.id;

/** The challenge that the customer's first running plan is in. */
export const useGetChallenges = () => {
  const { data: id, isLoading } = useCustomerSubscriptions({}, { select: getFirstRunning });
  const isSmoothieBoxEnabled = useFeatureIsEnabled(LoyaltyProgramModuleFeatureFlagKeys.SMOOTHIE_BOX_CHALLENGE);
  const challenges = useChallenges({ subscriptionId: Number(id), state: STATES }, { enabled: Boolean(id) });

  return {
    data: challenges.data && findCurrentChallenge(challenges.data, isSmoothieBoxEnabled),
    isLoading: isLoading || challenges.isLoading,
  };
};
