import { type GestureResponderEvent, Platform } from 'react-native';

/**
 * Lets the space bar press a checkbox or a radio button in the browser, where the toolkit leaves it to buttons alone.
 * Spread the result over the pressable.
 */
export const pressOnSpace = (onPress: ((event: GestureResponderEvent) => void) | undefined, disabled: boolean) =>
  Platform.OS === 'web' && {
    onKeyDown: (event: KeyboardEvent) => {
      if (event.key !== ' ') return;
      event.preventDefault();
      if (!disabled && !event.repeat) onPress?.(event as unknown as GestureResponderEvent);
    },
  };
