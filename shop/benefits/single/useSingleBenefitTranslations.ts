import { useFormatDiscount } from '@libs/i18n/useFormatDiscount';
import { useT9n } from '@libs/i18n/useT9n';
import { isFoodBasedReward } from '../campaigns';
import type { WalletBenefit } from '../WalletBenefit';

export const useSingleBenefitTranslations = () => {
  const { translateRaw } = useT9n('features.Widgets');
  const formatDiscount = useFormatDiscount({
    convertBasisPoints: false,
    divideByCents: false,
    minimumFractionDigits: 0,
  });

  const getTitle = (benefit: WalletBenefit) => {
    const { applicableTo, value, valueType } = benefit;
    const discount = value ? formatDiscount({ discountAmount: value, discountType: valueType }) : '';
    switch (applicableTo) {
      case 'freeAddons':
        return translateRaw('storefrontaddons.freeXforlifebenefit.text');
      case 'addons':
        return isFoodBasedReward(benefit)
          ? translateRaw('storefrontaddons.free_addon_item.text')
          : translateRaw('storefrontaddons.addon_discount_benefit.text', { discount });
      case 'premiumSurcharge':
        return translateRaw('storefrontaddons.premium_benefit.text', { discount });
      default:
        return '';
    }
  };
  return { getTitle, getSwapButtonText: () => translateRaw('storefrontaddons.swap_link') };
};
