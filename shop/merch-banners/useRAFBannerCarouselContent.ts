import { useFormatCurrency } from '@libs/i18n/useFormatCurrency';
import { useT9n } from '@libs/i18n/useT9n';
import { useCustomerInfo } from '@libs/network/data/customer/customerInfo';
import { useGetCreditConfigurationV2ExtendedResult } from '@libs/network/data/referrals/creditConfiguration';
import { useCalculateFriendDiscount } from '@libs/network/data/referrals/friendDiscount';
import { useReferralsTranslations } from '@libs/network/data/referrals/referralsTranslations';
import { useIsFreebieIntoFennimoEnabled } from '@libs/network/data/referrals/useIsFreebieIntoFennimoEnabled';

const SEGMENT_HEADLINES = ['referrals.myDeliveriesTopBanner.title'] as const;

/** The headline for inviting friends: that of the customer's segment, else our own with the current amounts. */
export const useRAFBannerCarouselContent = (): string => {
  const { translateRaw } = useT9n('home-page-meals');
  const { data: customerUUID = '' } = useCustomerInfo({}, { select: ({ uuid }) => uuid });
  const configuration = useGetCreditConfigurationV2ExtendedResult({ customerUUID });
  const friendDiscount = useCalculateFriendDiscount(configuration);
  const isFreebieEnabled = useIsFreebieIntoFennimoEnabled();
  const [segmentHeadline] = useReferralsTranslations(SEGMENT_HEADLINES);
  const format = useFormatCurrency({ divideByCents: false, minimumFractionDigits: 0, maximumFractionDigits: 2 });

  if (segmentHeadline) return segmentHeadline;
  const creditForCustomer = format(configuration?.reward_value ?? 0);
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
