/** Under which the list's events are sent. */
export const SCREEN_NAME = 'SocialRecipeBridgeScreen';
