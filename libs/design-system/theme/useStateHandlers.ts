import { useState } from 'react';

/** The pressed and focused flags of a pressable, with the handlers that keep them. */
export const useStateHandlers = () => {
  const [pressed, setPressed] = useState(false);
  const [focused, setFocused] = useState(false);

  return {
    pressed,
    focused,
    onPressIn: () => setPressed(true),
    onPressOut: () => setPressed(false),
    onFocus: () => setFocused(true),
    onBlur: () => setFocused(false),
  };
};
