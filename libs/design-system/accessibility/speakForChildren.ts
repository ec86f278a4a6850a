import { Platform } from 'react-native';

/**
 * Makes a view that nobody presses the one element that speaks for its hidden children. The browser lets only an
 * element with a role carry a label; devices need none.
 */
export const speakForChildren = (accessibilityLabel: string | undefined, accessibilityHint?: string) => ({
  // TalkBack stops at a labelled view that stands free. Marked as accessible, it would be a stop in a button as well.
  ...(Platform.OS === 'android' ? { importantForAccessibility: 'yes' as const } : { accessible: true }),
  accessibilityLabel,
  accessibilityHint,
  role: Platform.OS === 'web' && accessibilityLabel ? ('img' as const) : undefined,
});
