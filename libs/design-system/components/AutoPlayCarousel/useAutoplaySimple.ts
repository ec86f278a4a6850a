import { useEffect, useRef } from 'react';

/**
 * Runs `step` once the interval has passed without a render or a call of `schedule`. A step is expected to bring a
 * render, which starts the next countdown.
 */
export const useAutoplaySimple = (enabled: boolean, interval: number, step: () => void) => {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const clear = () => clearTimeout(timer.current);
  const schedule = () => {
    clear();
    if (enabled) timer.current = setTimeout(step, interval);
  };

  // After every render, so that the step always knows the latest one.
  useEffect(() => {
    schedule();
    return clear;
  });

  return { schedule };
};
