import { useWalletCacheInvalidation } from '@libs/network/data/wallet/wallet';

/** For whoever opened the host's benefits drawer: what changed there is loaded again on every screen that shows it. */
export const useBenefitsDrawerCache = () => {
  const { invalidateDeliveryBenefits, invalidateBenefitDistribution } = useWalletCacheInvalidation();
  return { invalidateBenefits: () => Promise.all([invalidateDeliveryBenefits(), invalidateBenefitDistribution()]) };
};
