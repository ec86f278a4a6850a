/*
 * Asks the host to open its sign-up or log-in flow by sending a named event over the bridge.
 */
import { sendEvent } from '@bridge/events';

export const WelcomeCarouselScreenEvents = {
  triggerNavigateToSignUp: 'triggerNavigateToSignUp',
  triggerNavigateToLogIn: 'triggerNavigateToLogIn',
} as const;

export const triggerNavigateToSignUp = () => sendEvent(WelcomeCarouselScreenEvents.triggerNavigateToSignUp);
export const triggerNavigateToLogIn = () => sendEvent(WelcomeCarouselScreenEvents.triggerNavigateToLogIn);
