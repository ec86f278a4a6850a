import { useLayoutEffect } from 'react';
import { usePerformanceTracker } from './usePerformanceTracker';

interface Props {
  traceName: string;
  autoStart?: boolean;
}

/** From mounting until the first layout of the screen's outermost view, which takes the callback as its `onLayout`. */
export const useTimeToRender = ({ traceName, autoStart = true }: Props) => {
  const { startTrace, stopTrace } = usePerformanceTracker('ui_rendering_screen_ttr', traceName);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a screen is timed once, when it mounts
  useLayoutEffect(() => {
    if (autoStart) startTrace();
  }, []);

  return { measureTTROnLayout: () => stopTrace() };
};
