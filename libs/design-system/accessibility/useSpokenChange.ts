import { useEffect, useRef, useState } from 'react';

/**
 * What a live region says of a value that customers change: nothing until they touch it, then each new value. A list
 * of such values would otherwise read itself out as it appears.
 */
export const useSpokenChange = (spokenValue: string) => {
  const isTouched = useRef(false);
  const [spokenChange, setSpokenChange] = useState('');

  useEffect(() => {
    if (isTouched.current) setSpokenChange(spokenValue);
  }, [spokenValue]);

  const onTouch = () => {
    isTouched.current = true;
  };
  return { spokenChange, onTouch };
};
