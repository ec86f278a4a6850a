import { useCartPriceCacheInvalidation } from '@libs/network/data/cartPrice';
import { useWalletCacheInvalidation } from '@libs/network/data/wallet/wallet';

/**
 * For whoever opened the host's benefits drawer: what changed there, and the prices that follow from it, are loaded again
 * on every screen that shows them.
 */
export const useBenefitsDrawerCache = () => {
  const { invalidateDeliveryBenefits, invalidateBenefitDistribution } = useWalletCacheInvalidation();
  const { invalidateCartPrice } = useCartPriceCacheInvalidation();
  return {
    invalidateBenefits: () =>
      Promise.all([invalidateDeliveryBenefits(), invalidateBenefitDistribution(), invalidateCartPrice()]),
  };
};
