import { useFormatCurrency } from '@libs/i18n/useFormatCurrency';
import { useT9n } from '@libs/i18n/useT9n';
import { useReferralsTranslations } from '@libs/network/data/referrals/referralsTranslations';
import { useIsFreebieIntoFennimoEnabled } from '@libs/network/data/referrals/useIsFreebieIntoFennimoEnabled';
import { useReferralOffer } from '@libs/network/data/referrals/useReferralOffer';

const SEGMENT_HEADLINES = ['referrals.myDeliveriesTopBanner.title'] as const;

/**
 * The headline for inviting friends: that of the customer's segment, else our own with the current amounts. Empty while
 * there is no amount to speak of.
 */
export const useRAFBannerCarouselContent = (): string => {
  const { translateRaw } = useT9n('home-page-meals');
  const { credit, friendDiscount } = useReferralOffer();
  const isFreebieEnabled = useIsFreebieIntoFennimoEnabled();
  const [segmentHeadline] = useReferralsTranslations(SEGMENT_HEADLINES);
  const format = useFormatCurrency({ divideByCents: false, minimumFractionDigits: 0, maximumFractionDigits: 2 });

  if (segmentHeadline) return segmentHeadline;
  if (!credit || !(friendDiscount || isFreebieEnabled)) return '';
  const creditForCustomer = format(credit);
  if (isFreebieEnabled) {
    return translateRaw(
      'homepage.recommendations.top_banner.referral_freebie_into_fennimo_headline',
      { creditAmount: creditForCustomer },
      'Earn {{creditAmount}} off',
    );
  }
  return translateRaw(
    'homepage.recommendations.referral_headline',
    { discountForFriend: format(friendDiscount), creditForCustomer },
    'Give {{discountForFriend}}, get {{creditForCustomer}}',
  );
};
