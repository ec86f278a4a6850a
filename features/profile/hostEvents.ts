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

/** Opens a screen of the host. Records that the customer may change there are loaded anew on the return. */
export const openHostScreen = (event: HostScreen) => {
  if (changingScreens.includes(event)) expectChanges();
  tellHost(ProfileScreenEventNames[event]);
};
