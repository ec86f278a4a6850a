import { useFormatCurrency } from '@libs/i18n/useFormatCurrency';
import { useT9n } from '@libs/i18n/useT9n';
import { useCustomerInfo } from '@libs/network/data/customer/customerInfo';
import { useGetCreditConfigurationV2ExtendedResult } from '@libs/network/data/referrals/creditConfiguration';
import { useCalculateFriendDiscount } from '@libs/network/data/referrals/friendDiscount';
import { useReferralsTranslations } from '@libs/network/data/referrals/referralsTranslations';
import { useIsFreebieIntoFennimoEnabled } from '@libs/network/data/referrals/useIsFreebieIntoFennimoEnabled';

const SEGMENT_TEXTS = ['referrals.fennimoCard.title', 'referrals.fennimoCard.description'] as const;

/** Invites the customer to bring friends, in the words of the customer's segment or else our own. */
export const useLoyaltyBannerContent = () => {
  const { translateRaw } = useT9n('home-page-meals');
  const { data: customerUUID = '' } = useCustomerInfo({}, { select: ({ uuid }) => uuid });
  const configuration = useGetCreditConfigurationV2ExtendedResult({ customerUUID });
  const friendDiscount = useCalculateFriendDiscount(configuration);
  const isFreebieEnabled = useIsFreebieIntoFennimoEnabled();
  const [segmentTitle, segmentDescription] = useReferralsTranslations(SEGMENT_TEXTS);
  const format = useFormatCurrency({ divideByCents: false, minimumFractionDigits: 0 });

  const creditAmount = format(configuration?.reward_value ?? 0);
  const amounts = { discountForFriend: format(friendDiscount), creditForCustomer: creditAmount };
  const [title, description] = isFreebieEnabled
    ? [
        translateRaw('homepage.recommendations.bottom_banner.referral_freebie_into_fennimo_headline'),
        translateRaw('homepage.recommendations.bottom_banner.referral_freebie_into_fennimo_description', {
          creditAmount,
        }),
      ]
    : [
        translateRaw('homepage.recommendations.referral_headline', amounts),
        translateRaw('homepage.recommendations.referrals_supporting_text', amounts),
      ];
  return { title: segmentTitle || title, description: segmentDescription || description };
};
