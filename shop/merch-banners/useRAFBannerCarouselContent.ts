import { useReferralsTranslations } from '@libs/network/data/referrals/referralsTranslations';
import { useIsFreebieIntoFennimoEnabled } from '@libs/network/data/referrals/useIsFreebieIntoFennimoEnabled';
import { useReferralTexts } from './useReferralTexts';

const SEGMENT_HEADLINES = ['referrals.myDeliveriesTopBanner.title'] as const;

/**
 * The headline for inviting friends: that of the customer's segment, else our own with the current amounts. Empty while
 * these aren't known.
 */
export const useRAFBannerCarouselContent = (): string => {
  const { translateOffer } = useReferralTexts();
  const isFreebieEnabled = useIsFreebieIntoFennimoEnabled();
  const [segmentHeadline] = useReferralsTranslations(SEGMENT_HEADLINES);

  if (segmentHeadline) return segmentHeadline;
  return isFreebieEnabled
    ? translateOffer('homepage.recommendations.top_banner.referral_freebie_into_fennimo_headline')
    : translateOffer('homepage.recommendations.referral_headline');
};
