/*
 * Adds to an already mapped item what its banner type calls for, as a copy that leaves the
 * original untouched. Types without an entry give undefined, so callers check before calling.
 */
import { BrandIcon } from '@libs/design-system';
import type { MerchBannerItem } from './MerchBanner';

type BannerRenderer = (item: MerchBannerItem) => MerchBannerItem;

const addLoyaltyIcon: BannerRenderer = (item) => ({
  ...item,
  icon: <BrandIcon brandIcon="LoyaltySubmark24" altText="" accessible={false} />,
});

/** What a banner of some types gets beyond its texts and its picture. */
export const createMerchBannerTypeRenderers = (
  referralHeadline: string,
): Record<string, BannerRenderer | undefined> => ({
  // An empty headline keeps the banner's own title.
  referAFriend: (item) => ({ ...item, title: referralHeadline || item.title }),
  loyaltyOptIn: addLoyaltyIcon,
  loyaltyMilestoneAchievement: addLoyaltyIcon,
  loyaltyRewardAchievement: addLoyaltyIcon,
});
