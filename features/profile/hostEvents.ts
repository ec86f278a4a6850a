import { tellHost } from '@bridge/events';

export const ProfileScreenEventNames = {
  triggerNavigateToLogIn: 'triggerNavigateToLogIn',
  triggerNavigateToPlanSettings: 'triggerNavigateToPlanSettings',
  openMyProfile: 'openMyProfile',
  triggerNavigateToMyRecipes: 'triggerNavigateToMyRecipes',
  triggerNavigateToBetaPage: 'triggerNavigateToBetaPage',
  triggerNavigateToDataTracking: 'triggerNavigateToDataTracking',
  triggerNavigateToBenefits: 'triggerNavigateToBenefits',
  triggerNavigateToAppFeedback: 'triggerNavigateToAppFeedback',
} as const;

/** Leads to a screen of the host. When it doesn't open, the customer is still here and may press again. */
export const openHostScreen = (event: keyof typeof ProfileScreenEventNames) => tellHost(ProfileScreenEventNames[event]);
