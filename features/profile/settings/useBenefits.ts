import { BenefitsModuleFeatureFlagKeys } from '@bridge/remote-config/flagKeys';
import { useFeatureIsEnabled } from '@bridge/remote-config/useFeatureIsEnabled';
import { accessibleAndNonCancelled, isProgramSubscription } from '@libs/network/data/customer/subscriptionPredicates';
import { useCustomerSubscriptions } from '@libs/network/data/customer/subscriptions';
import type { CustomerSubscription } from '@libs/network/data/customer/subscriptionTypes';
import { openHostScreen } from '../hostEvents';

/** The wallet holds the benefits of one running plan; programmes have none. */
const hasWallet = ({ items = [] }: { items?: CustomerSubscription[] }) =>
  items.length === 1 && accessibleAndNonCancelled(items).length === 1 && !items.some(isProgramSubscription);

const useIsStandaloneWalletEnabled = () => useFeatureIsEnabled(BenefitsModuleFeatureFlagKeys.STANDALONE_WALLET);

export const useBenefits = () => {
  const isWalletEnabled = useIsStandaloneWalletEnabled();
  const { data: isEligible = false } = useCustomerSubscriptions({}, { select: hasWallet });
  return {
    isEnabled: isEligible && isWalletEnabled,
    navigateToBenefits: () => openHostScreen('triggerNavigateToBenefits'),
  };
};
