import { useFormatCurrency } from '@libs/i18n/useFormatCurrency';
import { useT9n } from '@libs/i18n/useT9n';
import { useReferralOffer } from '@libs/network/data/referrals/referralOffer';

/** Our own texts for inviting friends. A text is empty while an amount that it names isn't known: nobody is offered $0. */
export const useReferralTexts = () => {
  const { translateRaw } = useT9n('home-page-meals');
  const { credit, friendDiscount } = useReferralOffer();
  const format = useFormatCurrency({ divideByCents: false, minimumFractionDigits: 0 });
  const amounts = {
    ...(credit > 0 && { creditAmount: format(credit), creditForCustomer: format(credit) }),
    ...(friendDiscount > 0 && { discountForFriend: format(friendDiscount) }),
  };

  const translateOffer = (key: string) => {
    const text = translateRaw(key, amounts);
    return text.includes('{{') ? '' : text;
  };
  return { translateOffer };
};
