import { tellHost } from '@bridge/events';
import { expectChanges } from '@libs/network/data/invalidation';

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

type HostScreen = keyof typeof ProfileScreenEventNames;

/** Where customers change their name, their address or their plan. */
const changingScreens: readonly HostScreen[] = ['openMyProfile', 'triggerNavigateToPlanSettings'];

/** Leads to a screen of the host. When it doesn't open, the customer is still here and may press again. */
export const openHostScreen = (event: HostScreen) => {
  if (changingScreens.includes(event)) expectChanges();
  tellHost(ProfileScreenEventNames[event]);
};
