import { Platform, type View } from 'react-native';

const setRole = (view: View | null) => (view as HTMLElement | null)?.setAttribute('role', 'button');

/**
 * The role of a button that may have other buttons inside. The browser build turns the plain role into a <button>, in
 * which no other may stand. Spread it over the pressable.
 */
export const buttonAroundButtons = Platform.OS === 'web' ? { ref: setRole } : { accessibilityRole: 'button' as const };
