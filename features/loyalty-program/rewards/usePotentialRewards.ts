import { useT9n } from '@libs/i18n/useT9n';
import { RewardCardType } from './BenefitImage';

export interface PotentialReward {
  id: number;
  title: string;
  subtitle?: string;
  type: RewardCardType;
}

type TitledReward = [key: string, type: RewardCardType];

const savings: TitledReward[] = [
  ['freeShipping', RewardCardType.FREE_SHIPPING],
  ['meals', RewardCardType.BOX_DISCOUNT],
  ['premiumMeals', RewardCardType.PREMIUM_MEALS],
];
const savingsBased: TitledReward[] = [...savings, ['addons', RewardCardType.ADD_ON]];
const foodBased: TitledReward[] = [
  ...savings,
  ['shakeCoffee', RewardCardType.FREE_SHAKE],
  ['juiceSmoothiesShakes', RewardCardType.FREE_JUICE],
  ['dessertSnacks', RewardCardType.FREE_DESSERT],
  ['breakfast', RewardCardType.FREE_BREAKFAST],
];

/** What members can earn, in the brand's own words. */
export const usePotentialRewards = ({ isFoodBasedStructure }: { isFoodBasedStructure: boolean }): PotentialReward[] => {
  const { translateRaw } = useT9n('loyaltyProgram');
  return (isFoodBasedStructure ? foodBased : savingsBased).map(([key, type], index) => ({
    id: index + 1,
    title: translateRaw(`loyaltyProgram.hub.onboarding.possibleBenefits.${key}.title`),
    type,
  }));
};
