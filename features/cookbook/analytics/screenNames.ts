/** The names that the events of the list and of a single recipe carry. */
export const LIST_SCREEN_NAME = 'SocialRecipeBridgeScreen';
export const DETAIL_SCREEN_NAME = 'SocialRecipeBridgeDetailScreen';
