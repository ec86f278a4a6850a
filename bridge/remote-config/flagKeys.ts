export const CountrySelectionModuleFeatureFlagKeys = { Example: 'example' } as const;

export const OnboardingModuleFeatureFlagKeys = {
  WELCOME_CAROUSEL_V2_FEATURE_FLAG: 'qlmb_onboarding_welcome_carousel_v2',
} as const;

export const ProfileServiceModuleFeatureFlagKeys = {
  RTE_MEAL_PREF_EXTRACTION: 'rte_meal_pref_extraction',
  RTEA_SHORT_SHIPPING: 'rtea_short_shipping',
} as const;

export const HomeModuleFeatureFlagKeys = { RTE_VMS_LAUNCH_FLAG: 'qlmb_rte_vms_flag' } as const;

export const StoreModuleFeatureFlagKeys = {
  QLMB_STOREFRONT_DESELECT_MEALS_CTA: 'qlmb_storefront_deselect_meals_cta',
  QLMB_SEAMLESS_BOX_DOWNGRADE: 'rn_seamless_box_downgrade',
  /** Read as remote content, not as a flag. */
  NEW_APP_ONBOARDING: 'new_app_onboarding',
  LOYALTY_PROGRAM_TOUCHPOINT_CART: 'loyalty_program_touchpoint_cart',
  CASH_CREDIT_IN_CART: 'topup_in_ordersummary',
} as const;

export const ReferralsModuleFeatureFlagKeys = { ENABLE_FREEBIE_INTO_FENNIMO: 'show_one_referrals_program' } as const;

export const ProfileModuleFeatureFlagKeys = {
  GUEST_HOME_REVAMP: 'guest_home_revamp',
  NEW_BETA_EXPERIENCE: 'elli_113_beta_program',
  NATIVE_PAYMENTS_VIA_ACCOUNT_SETTINGS: 'native_payments_via_account_settings',
} as const;

export const CashCreditModuleFeatureFlagKeys = {
  CASH_CREDIT: 'zembo_credits_migration',
  CASH_CREDIT_SETTINGS_ONBOARDING: 'cash_credit_settings_onboarding',
} as const;

export const LoyaltyProgramModuleFeatureFlagKeys = {
  LOYALTY_PROGRAM: 'loyalty_program',
  SMOOTHIE_BOX_CHALLENGE: 'smoothie_box_challenge',
} as const;

export const BenefitsModuleFeatureFlagKeys = { STANDALONE_WALLET: 'standaloneWallet' } as const;

export const SustainabilityNudgesFeatureFlagKeys = {
  SUSTAINABILITY_TAG: 'prod-2002-shopex-bnl-sustainability-nudges',
} as const;

export const PaymentModuleFeatureFlagKeys = { EXPIRED_TOKEN_VISIBILITY: 'expiredTokenVisibility' } as const;
