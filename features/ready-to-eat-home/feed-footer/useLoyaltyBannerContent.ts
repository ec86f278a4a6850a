import { useReferralsTranslations } from '@libs/network/data/referrals/referralsTranslations';
import { useIsFreebieIntoFennimoEnabled } from '@libs/network/data/referrals/useIsFreebieIntoFennimoEnabled';
import { useReferralTexts } from '@shop/merch-banners/useReferralTexts';

const SEGMENT_TEXTS = ['referrals.fennimoCard.title', 'referrals.fennimoCard.description'] as const;

/** Invites the customer to bring friends, in the words of the customer's segment or else our own. */
export const useLoyaltyBannerContent = () => {
  const { translateOffer } = useReferralTexts();
  const isFreebieEnabled = useIsFreebieIntoFennimoEnabled();
  const [segmentTitle, segmentDescription] = useReferralsTranslations(SEGMENT_TEXTS);

  const amounts = isFreebieEnabled ? '' : translateOffer('homepage.recommendations.referral_headline');
  const title =
    amounts || translateOffer('homepage.recommendations.bottom_banner.referral_freebie_into_fennimo_headline');
  const description = isFreebieEnabled
    ? translateOffer('homepage.recommendations.bottom_banner.referral_freebie_into_fennimo_description')
    : translateOffer('homepage.recommendations.referrals_supporting_text');
  return { title: segmentTitle || title, description: segmentDescription || description };
};
