import { LoyaltyBannerType } from '@bridge/repositories/loyalty';
import { BrandIcon } from '@libs/design-system';
import type { CustomerInfo } from '@libs/network/data/customer/customerInfo';
import type { MerchBanner, MerchBannerItem } from './MerchBanner';

type BannerTest = (banner: MerchBanner) => boolean;

/** With more boxes, a customer is no longer getting started. */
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

type BannerRenderer = (item: MerchBannerItem) => MerchBannerItem;

const addLoyaltyIcon: BannerRenderer = (item) => ({
  ...item,
  icon: <BrandIcon brandIcon="LoyaltySubmark24" altText="" accessible={false} />,
});

/** What a banner of some types gets beyond its texts and its picture. */
export const createMerchBannerTypeRenderers = (
  referralHeadline: string,
): Record<string, BannerRenderer | undefined> => ({
  referAFriend: (item) => ({ ...item, title: referralHeadline || item.title }),
  loyaltyOptIn: addLoyaltyIcon,
  loyaltyMilestoneAchievement: addLoyaltyIcon,
  loyaltyRewardAchievement: addLoyaltyIcon,
});
