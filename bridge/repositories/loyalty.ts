import { LOYALTY_BANNER_QUERY_KEY, LOYALTY_PROGRAM_STATE_QUERY_KEY } from './keys';
import { createRepositoryQuery } from './repositoryQuery';

export enum LoyaltyBannerType {
  noBanner = 'noBanner',
  loyaltyOptIn = 'loyaltyOptIn',
  loyaltyMilestoneAchievement = 'loyaltyMilestoneAchievement',
  loyaltyRewardAchievement = 'loyaltyRewardAchievement',
}

export enum LoyaltyProgramState {
  notEligible = 'notEligible',
  eligibleToOptIn = 'eligibleToOptIn',
  loyaltyUser = 'loyaltyUser',
}

const banner = createRepositoryQuery<{ bannerType: LoyaltyBannerType }>(LOYALTY_BANNER_QUERY_KEY, {
  bannerType: LoyaltyBannerType.noBanner,
});

const program = createRepositoryQuery<{ loyaltyProgramState: LoyaltyProgramState }>(LOYALTY_PROGRAM_STATE_QUERY_KEY, {
  loyaltyProgramState: LoyaltyProgramState.notEligible,
});

export const LoyaltyBannerDataAccess = {
  repositoryKey: LOYALTY_BANNER_QUERY_KEY,
  fetch: banner.fetch,
  queries: { useLoyaltyBannerState: () => banner.useRecord(({ bannerType }) => bannerType) },
};

export const LoyaltyProgramStateDataAccess = {
  repositoryKey: LOYALTY_PROGRAM_STATE_QUERY_KEY,
  fetch: program.fetch,
  queries: { useLoyaltyProgramState: () => program.useRecord(({ loyaltyProgramState }) => loyaltyProgramState) },
};
