/** Under which the events of a single recipe are sent. */
export const DETAIL_SCREEN_NAME = 'SocialRecipeBridgeDetailScreen';
