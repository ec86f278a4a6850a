import { useState } from 'react';

/**
 * What a live region says of a value that customers change: nothing until they touch it, then each new value. A list
 * of such values would otherwise read itself out as it appears.
 */
export const useSpokenChange = (spokenValue: string) => {
  const [isTouched, setIsTouched] = useState(false);
  const [shownValue, setShownValue] = useState(spokenValue);
  const [spokenChange, setSpokenChange] = useState('');

  // Here and not in an effect, which would draw all of it a second time after each press.
  if (shownValue !== spokenValue) {
    setShownValue(spokenValue);
    if (isTouched) setSpokenChange(spokenValue);
  }

  // Setting the state that it already has could still cost a render.
  const onTouch = () => void (isTouched || setIsTouched(true));
  return { spokenChange, onTouch };
};
