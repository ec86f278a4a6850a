import { Platform } from 'react-native';

/**
 * Properties for a view that can't be pressed: screen readers meet it as one element with this label, in place of its
 * children. Browsers read a label only on an element with a role.
 */
export const speakForChildren = (accessibilityLabel: string | undefined, accessibilityHint?: string) => ({
  // TalkBack stops at labelled views by itself. Marked as accessible, one inside a button would be a second stop.
  ...(Platform.OS === 'android' ? { importantForAccessibility: 'yes' as const } : { accessible: true }),
  accessibilityLabel,
  accessibilityHint,
  role: Platform.OS === 'web' && accessibilityLabel ? ('img' as const) : undefined,
});
