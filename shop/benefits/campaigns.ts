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

/** What a benefit's promise was given for. */
export const CampaignType = { DEFAULT: 'default', ...FoodBasedRewardType } as const;
