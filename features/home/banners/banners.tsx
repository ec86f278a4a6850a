import { GenericBanner } from './GenericBanner';

// Each keeps the place of a banner whose content is still to be decided.
export const Raf = () => <GenericBanner>RAFBanner</GenericBanner>;
export const Merchandizing = () => <GenericBanner>MerchandizingBanner</GenericBanner>;
export const LoyaltyReward = () => <GenericBanner>LoyaltyRewardBanner</GenericBanner>;
export const LoyaltyEnroll = () => <GenericBanner>LoyaltyEnrollBanner</GenericBanner>;
export const RecipeFeedback = () => <GenericBanner>RecipeFeedbackBanner</GenericBanner>;
export const LoyaltyNewLevel = () => <GenericBanner>LoyaltyNewLevelBanner</GenericBanner>;
export const UltimateUnpause = () => <GenericBanner>UltimateUnpauseBanner</GenericBanner>;
