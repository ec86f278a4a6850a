import { openInHost } from '@bridge/events';

export const WelcomeCarouselScreenEvents = {
  triggerNavigateToSignUp: 'triggerNavigateToSignUp',
  triggerNavigateToLogIn: 'triggerNavigateToLogIn',
} as const;

export const triggerNavigateToSignUp = () => openInHost(WelcomeCarouselScreenEvents.triggerNavigateToSignUp);
export const triggerNavigateToLogIn = () => openInHost(WelcomeCarouselScreenEvents.triggerNavigateToLogIn);
