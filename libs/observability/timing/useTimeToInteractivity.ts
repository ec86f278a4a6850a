import { useLayoutEffect } from 'react';
import { afterInteractions } from '../../afterInteractions';
import { usePerformanceTracker } from './usePerformanceTracker';

interface Props {
  traceName: string;
  autoStart?: boolean;
}

/** From mounting until the screen has finished its pending work and answers to a touch. */
export const useTimeToInteractivity = ({ traceName, autoStart = true }: Props) => {
  const { startTrace, stopTrace } = usePerformanceTracker('ui_interaction_screen_tti', traceName);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a screen is timed once, when it mounts
  useLayoutEffect(() => {
    if (autoStart) startTrace();
    return afterInteractions(stopTrace);
  }, []);
};
