import { useFormatCurrency } from '@libs/i18n/useFormatCurrency';
import { useT9n } from '@libs/i18n/useT9n';
import { useReferralsTranslations } from '@libs/network/data/referrals/referralsTranslations';
import { useIsFreebieIntoFennimoEnabled } from '@libs/network/data/referrals/useIsFreebieIntoFennimoEnabled';
import { useReferralOffer } from '@libs/network/data/referrals/useReferralOffer';

const SEGMENT_TEXTS = ['referrals.fennimoCard.title', 'referrals.fennimoCard.description'] as const;

/** Invites the customer to bring friends, in the words of the customer's segment or else our own. No amount is 0. */
export const useLoyaltyBannerContent = () => {
  const { translateRaw } = useT9n('home-page-meals');
  const { credit, friendDiscount } = useReferralOffer();
  const isFreebieEnabled = useIsFreebieIntoFennimoEnabled();
  const [segmentTitle, segmentDescription] = useReferralsTranslations(SEGMENT_TEXTS);
  const format = useFormatCurrency({ divideByCents: false, minimumFractionDigits: 0 });

  const getOwnTexts = () => {
    const creditAmount = format(credit);
    if (credit && friendDiscount && !isFreebieEnabled) {
      const amounts = { discountForFriend: format(friendDiscount), creditForCustomer: creditAmount };
      return [
        translateRaw('homepage.recommendations.referral_headline', amounts),
        translateRaw('homepage.recommendations.referrals_supporting_text', amounts),
      ];
    }
    return [
      translateRaw('homepage.recommendations.bottom_banner.referral_freebie_into_fennimo_headline'),
      credit && isFreebieEnabled
        ? translateRaw('homepage.recommendations.bottom_banner.referral_freebie_into_fennimo_description', {
            creditAmount,
          })
        : '',
    ];
  };
  const [title, description] = getOwnTexts();
  return { title: segmentTitle || title, description: segmentDescription || description };
};
