export const LoyaltyProgramPerformanceTraceIds = {
  LOYALTY_OPT_IN_SCREEN: 'qlmb_loyalty_opt_in_screen',
  LOYALTY_ONBOARDING_SCREEN: 'qlmb_loyalty_onboarding_screen',
} as const;
