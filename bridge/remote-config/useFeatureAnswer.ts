import { useEffect, useState } from 'react';
import { useMarketKey } from '../repositories/marketChange';
import { SharedModulesFeatureToggle } from './featureToggle';

/** What the host says of a feature; undefined until it answers, for whoever would have to start anew then. */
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
      // An unanswered question leaves the feature as it is.
      setIsEnabled((known = false) => known),
    );
    return () => {
      isCurrent = false;
    };
  }, [featureKey, attributes, market]);

  return isEnabled;
};
