import { LoyaltyBannerType } from '@bridge/repositories/loyalty';
import type { CustomerInfo } from '@libs/network/data/customer/customerInfo';
import type { MerchBanner } from './MerchBanner';

type BannerTest = (banner: MerchBanner) => boolean;

/** Of a customer who is still getting started. */
const MAX_BOXES = 1;

/** Who sees which banner, by its type; the host tells which of the loyalty banners is due. */
export const createMerchBannerTypeFilters = (
  customer: Pick<CustomerInfo, 'boxesReceived'> | undefined,
  loyaltyBanner: LoyaltyBannerType | undefined,
): Record<string, BannerTest> & { default: BannerTest } => {
  const isDue =
    (type: LoyaltyBannerType): BannerTest =>
    ({ showBanner }) =>
      showBanner && loyaltyBanner === type;

  return {
    default: ({ showBanner }) => showBanner,
    gettingStarted: ({ showBanner }) => showBanner && (!customer || customer.boxesReceived <= MAX_BOXES),
    loyaltyOptIn: isDue(LoyaltyBannerType.loyaltyOptIn),
    loyaltyMilestoneAchievement: isDue(LoyaltyBannerType.loyaltyMilestoneAchievement),
    loyaltyRewardAchievement: isDue(LoyaltyBannerType.loyaltyRewardAchievement),
  };
};
