import { useT9n } from '@libs/i18n/useT9n';
import { BenefitType } from '../benefitType';
import { isFoodBasedReward } from '../campaigns';
import { useFormatBenefit } from '../useFormatBenefit';
import type { WalletBenefit } from '../WalletBenefit';
import type { BenefitCarouselEntry } from './BenefitCarouselEntry';

/** For each kind of benefit, the names that the keys of its texts are made of. */
const groups: Record<string, { name: string; button: string } | undefined> = {
  mealbox: { name: 'meals_discount', button: 'modification_cta' },
  addons: { name: 'addons_discount', button: 'selection_cta' },
  freeAddons: { name: 'free_addon', button: 'selection_cta' },
  premiumSurcharge: { name: 'surcharge', button: 'selection_cta' },
};

/** Something to eat for free, from the loyalty programme. */
const isFoodReward = (benefit: WalletBenefit) =>
  benefit.source === 'loyalty' && benefit.applicableTo === 'addons' && isFoodBasedReward(benefit);

/** The texts of the benefit carousels. A benefit of an unknown kind has empty ones. */
export const useBenefitsCarouselTranslations = () => {
  const { translateRaw } = useT9n('features.Widgets');
  const formatBenefit = useFormatBenefit();

  const getBenefitTitle = (benefit: WalletBenefit) => {
    const group = groups[benefit.applicableTo];
    if (isFoodReward(benefit)) return translateRaw('benefitscarousel.free_addon.title');
    if (!group) return '';
    return translateRaw(`benefitscarousel.${group.name}.title`, { discount: formatBenefit(benefit) });
  };

  const getBenefitDescription = (benefit: WalletBenefit) => {
    const group = groups[benefit.applicableTo];
    if (isFoodReward(benefit)) {
      return translateRaw(`benefitscarousel.addons_discount_${benefit.campaignType}.subtitle`);
    }
    if (benefit.applicableTo === 'mealbox' && benefit.hasFreeShipping) {
      return translateRaw('benefitscarousel.meals_and_free_shipping.subtitle');
    }
    return group ? translateRaw(`benefitscarousel.${group.name}.subtitle`) : '';
  };

  const getBenefitFunctionalTag = ({ isApplied, applicableTo }: BenefitCarouselEntry) =>
    isApplied && applicableTo === 'mealbox' ? translateRaw('benefitscarousel.meals_discount.functional_tag') : '';

  const getBenefitButtonText = ({ applicableTo }: BenefitCarouselEntry, isSkipped: boolean) => {
    const group = groups[applicableTo];
    if (isSkipped) return translateRaw('benefitscarousel.skipped_state.go_to_menu_cta');
    return group ? translateRaw(`benefitscarousel.${group.name}.${group.button}`) : '';
  };

  return {
    getBenefitTitle,
    getBenefitDescription,
    getBenefitFunctionalTag,
    getBenefitAccessibilityLabel: (entry: BenefitCarouselEntry, isSkipped: boolean) => {
      const icon = entry.type === BenefitType.LOYALTY ? 'Rewards' : '';
      const state = entry.isApplied ? getBenefitFunctionalTag(entry) : getBenefitButtonText(entry, isSkipped);
      const offer = [icon, entry.title, entry.description].filter(Boolean).join(' ');
      return [offer, entry.isStatic ? '' : state].filter(Boolean).join(' - ');
    },
    getExpandCTAText: () => translateRaw('storefront.benefits.expand_cta'),
    getSwapBenefitsText: () => translateRaw('benefitscarousel.swap_link'),
    getSwapBenefitsAccessibilityDescription: () => translateRaw('benefitscarousel.swap_hint'),
    getWidgetTitle: (count: number) => translateRaw('storefront.benefits.title', { count }),
    getAddOnWidgetTitle: (count: number) => translateRaw('storefrontaddons.benefits_carousel.title', { count }),
  };
};
