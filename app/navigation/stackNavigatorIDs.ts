/** The identifier of each root stack navigator. */
export enum StackNavigatorIDs {
  Comms = 'CommsStack',
  Onboarding = 'OnboardingStack',
  Store = 'StoreStack',
  Home = 'HomeStack',
  TestPlayground = 'TestPlaygroundStack',
  Profile = 'ProfileStack',
  ProductCardVariants = 'ProductCardVariantsStack',
  Programs = 'ProgramsStack',
  LoyaltyProgram = 'LoyaltyProgramStack',
  SocialRecipeBridge = 'SocialRecipeBridgeStack',
  CookingMode = 'CookingModeStack',
}
