/** Campaigns of the loyalty programme that give something to eat. */
export enum FoodBasedRewardType {
  DESSERT = 'dessert',
  BREAKFAST = 'breakfast',
  CPJ = 'cpj',
  SHAKES = 'shakes',
}

const foodBasedRewardTypes = new Set<string | undefined>(Object.values(FoodBasedRewardType));

export const isFoodBasedReward = (benefit?: { campaignType?: string } | null) =>
  foodBasedRewardTypes.has(benefit?.campaignType);

/** The campaign through which a customer got a benefit. */
export const CampaignType = { DEFAULT: 'default', ...FoodBasedRewardType } as const;
