import { type FeatureVariants, useFeatureVariant } from '@libs/brand-variants/useFeatureVariant';
import { BrandIcon, Icon } from '@libs/design-system';

const CommonIcon = () => <BrandIcon brandIcon="LoyaltySubmark24" accessible={false} />;
const TovaloIcon = () => <Icon icon="CircleRewardsFilled24" accessible={false} />;

const common = { component: CommonIcon, assets: {} };

const featureVariantConfig: FeatureVariants<object> = {
  default: { component: TovaloIcon, assets: {} },
  korvane: common,
  ambrivo: common,
  dunmoric: common,
  simbrel: common,
  pellatra: common,
};

/** Marks what comes from the brand's loyalty programme. */
export const RewardIcon = () => {
  const { Component } = useFeatureVariant({ variants: featureVariantConfig });
  return Component && <Component />;
};
