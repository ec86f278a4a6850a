import { useEffect, useState } from 'react';
import { useMarketKey } from '../repositories/marketChange';
import { SharedModulesFeatureToggle } from './featureToggle';

/** Whether the host has a feature switched on; false until it answers. Each component asks for itself. */
export const useFeatureIsEnabled = (featureKey: string, attributes?: Record<string, unknown>): boolean => {
  const [isEnabled, setIsEnabled] = useState(false);
  const market = useMarketKey();

  // biome-ignore lint/correctness/useExhaustiveDependencies: the host may answer differently for each market
  useEffect(() => {
    let isCurrent = true;
    SharedModulesFeatureToggle.isEnabled({ featureKey, attributes }).then(
      (answer) => isCurrent && setIsEnabled(answer),
      () => undefined, // An unanswered question leaves the feature as it is.
    );
    return () => {
      isCurrent = false;
    };
  }, [featureKey, attributes, market]);

  return isEnabled;
};
