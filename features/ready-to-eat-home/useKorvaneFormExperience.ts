import { HomeModuleFeatureFlagKeys } from '@bridge/remote-config/flagKeys';
import { useFeatureIsEnabled } from '@bridge/remote-config/useFeatureIsEnabled';
import { isSubBrandSubscription } from '@libs/network/data/customer/subscriptionPredicates';
import { useCustomerSubscriptions } from '@libs/network/data/customer/subscriptions';
import type { CustomerSubscription } from '@libs/network/data/customer/subscriptionTypes';

const hasSubBrandSubscription = ({ items }: { items?: CustomerSubscription[] }) =>
  items?.some(isSubBrandSubscription) ?? false;

const useIsVMSFeatureEnabled = () => useFeatureIsEnabled(HomeModuleFeatureFlagKeys.RTE_VMS_LAUNCH_FLAG);

/** Whether the home has a tab for the sister brand: its customers get one, once the host has switched it on. */
export const useKorvaneFormExperience = (): boolean => {
  const enabled = useIsVMSFeatureEnabled();
  const { data: isCustomer = false } = useCustomerSubscriptions({}, { enabled, select: hasSubBrandSubscription });
  return enabled && isCustomer;
};
