import { type GestureResponderEvent, Platform } from 'react-native';

/**
 * Lets the Enter key press a link in the browser: the toolkit leaves links to the page, which follows only those with
 * an address. Spread the result over the pressable.
 */
export const pressOnEnter = (onPress: ((event: GestureResponderEvent) => void) | undefined) =>
  Platform.OS === 'web' && {
    onKeyDown: (event: KeyboardEvent) => {
      if (event.key === 'Enter' && !event.repeat) onPress?.(event as unknown as GestureResponderEvent);
    },
  };
