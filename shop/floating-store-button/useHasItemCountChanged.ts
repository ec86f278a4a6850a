import { useState } from 'react';

/** Whether the count has ever differed from the first one that was known: 0 stands for a cart that is still loading. */
export const useHasItemCountChanged = (count: number): boolean => {
  const [baseline, setBaseline] = useState(count);
  const [hasChanged, setHasChanged] = useState(false);

  if (count !== baseline && !hasChanged) {
    if (baseline === 0) setBaseline(count);
    else setHasChanged(true);
  }
  return hasChanged;
};
