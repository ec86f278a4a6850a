export enum LoyaltyProgramStackRoutes {
  LoyaltyOptIn = 'LoyaltyOptIn',
  LoyaltyOnboarding = 'LoyaltyOnboarding',
  TermsAndConditions = 'TermsAndConditions',
  PrivacyPolicy = 'PrivacyPolicy',
}

/** What the programme gives. */
export enum ProgramStructure {
  SAVINGS_BASED_REWARD_STRUCTURE = 'variation_1',
  FOOD_BASED_REWARD_STRUCTURE = 'variation_2',
}

export interface Program {
  /** As the host has it: a number, also written as text. */
  programId: number | string;
  programStructure: ProgramStructure;
}

export interface LoyaltyOptInParams extends Program {
  termsAndConditionsUrl: string;
  privacyPolicyUrl: string;
}

interface PageParams {
  url: string;
  title: string;
}

export type LoyaltyProgramStackParamsList = {
  [LoyaltyProgramStackRoutes.LoyaltyOptIn]: LoyaltyOptInParams;
  [LoyaltyProgramStackRoutes.LoyaltyOnboarding]: Program;
  [LoyaltyProgramStackRoutes.TermsAndConditions]: PageParams;
  [LoyaltyProgramStackRoutes.PrivacyPolicy]: PageParams;
};
