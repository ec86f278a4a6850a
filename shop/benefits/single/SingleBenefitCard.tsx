import { BannerMessage } from '@libs/design-system';
import type { CustomerPlan } from '@libs/network/data/customer/plans';
import { useEffect, useEffectEvent } from 'react';
import { BenefitType, getBenefitType } from '../benefitType';
import { useBenefitsAnalytics } from '../useBenefitsAnalytics';
import type { WalletBenefit } from '../WalletBenefit';
import { useSingleBenefitTranslations } from './useSingleBenefitTranslations';

interface Props {
  benefit: WalletBenefit;
  onPress: () => void;
  /** The box doesn't come that week. */
  isSkipped: boolean;
  planType?: CustomerPlan['planType'];
}

const getRewardIcon = (planType?: CustomerPlan['planType']) =>
  planType && planType !== 'mealkit' ? 'LoyaltySubmark24' : 'CircleRewardsFilled24';

export const SingleBenefitCard = ({ benefit, onPress, isSkipped, planType }: Props) => {
  const { getTitle, getSwapButtonText } = useSingleBenefitTranslations();
  const { trackBenefitDisplay, trackBenefitClick } = useBenefitsAnalytics('single_benefit');
  const type = getBenefitType(benefit);
  const isReward = type === BenefitType.LOYALTY;
  const isSwappable = !isSkipped && benefit.isSwappable;
  const { id, isApplied, applicableTo } = benefit;
  const tracked = { id, type, isSwappable, isApplied, applicableTo };

  const reportDisplay = useEffectEvent(() => trackBenefitDisplay(tracked));
  useEffect(() => reportDisplay()); // Only the first of a week is sent.

  const press = () => {
    onPress();
    trackBenefitClick(tracked);
  };

  return (
    <BannerMessage
      type="navigational"
      variant={isReward ? 'rewards' : 'benefits'}
      textStyle="body-md-bold"
      leadingIcon={isReward ? getRewardIcon(planType) : undefined}
      linkText={isSwappable ? getSwapButtonText() : undefined}
      onPressLink={press}
      onPress={press}
    >
      {getTitle(benefit)}
    </BannerMessage>
  );
};
