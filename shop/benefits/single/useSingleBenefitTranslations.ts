import { useT9n } from '@libs/i18n/useT9n';
import { isFoodBasedReward } from '../campaigns';
import { useFormatBenefit } from '../useFormatBenefit';
import type { WalletBenefit } from '../WalletBenefit';

export const useSingleBenefitTranslations = () => {
  const { translateRaw } = useT9n('features.Widgets');
  const formatBenefit = useFormatBenefit();

  const getTitle = (benefit: WalletBenefit) => {
    const discount = formatBenefit(benefit);
    switch (benefit.applicableTo) {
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
