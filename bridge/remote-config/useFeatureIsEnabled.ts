import { useEffect, useState } from 'react';
import { useMarketKey } from '../repositories/marketChange';
import { SharedModulesFeatureToggle } from './featureToggle';

/**
 * What the host says of a feature; `unanswered` until then. For a component that would have to start anew when the answer
 * comes, and therefore waits for it; all others take `useFeatureIsEnabled`.
 */
export const useFeatureAnswer = (
  featureKey: string,
  attributes?: Record<string, unknown>,
  unanswered?: boolean,
): boolean | undefined => {
  const [isEnabled, setIsEnabled] = useState(unanswered);
  const market = useMarketKey();

  // biome-ignore lint/correctness/useExhaustiveDependencies: the host may answer differently for each market
  useEffect(() => {
    let isCurrent = true;
    const answer = (value: boolean) => isCurrent && setIsEnabled(value);
    SharedModulesFeatureToggle.isEnabled({ featureKey, attributes }).then(answer, () =>
      // A failed question leaves the last answer.
      setIsEnabled((known = false) => known),
    );
    return () => {
      isCurrent = false;
    };
  }, [featureKey, attributes, market]);

  return isEnabled;
};

/** Whether the host has a feature switched on; false until it answers. Each component asks for itself. */
export const useFeatureIsEnabled = (featureKey: string, attributes?: Record<string, unknown>): boolean =>
  // False from the start, so that nothing is redrawn when the answer is "off": every card of a listing asks.
  useFeatureAnswer(featureKey, attributes, false) ?? false;
