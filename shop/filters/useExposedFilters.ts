import { useEffect } from 'react';
import { rankByUsage } from './exposedFilters';
import type { FilterItem } from './FilterItem';
import { useColdStartFilters } from './useColdStartFilters';
import { useDynamicConfig } from './useDynamicConfig';

interface Options {
  /** Off for a row whose order is not the customers' own. */
  isRanked?: boolean;
}

/** The few filters that the row offers without opening the drawer: those that this device has used most. */
export const useExposedFilters = (filters: readonly FilterItem[], { isRanked = true }: Options = {}): FilterItem[] => {
  'use no memo'; // The counts stand in the host's storage: only reading them at each render shows the latest.
  const { dynamicConfig, setDynamicConfig } = useDynamicConfig();
  const { exposedColdStartFiltersArray, isFromStatsig, coldStartLength } = useColdStartFilters(filters);

  const used = (isRanked && dynamicConfig()) || [];
  const ranked = rankByUsage(used, filters);
  // Also where the company has replaced all that were ever used here: the row would stay away for good.
  const hasNoRanking = isRanked && isFromStatsig && ranked.length === 0;
  const seed = exposedColdStartFiltersArray.map(({ type, option }, index) => ({
    filterType: type,
    filterOption: option,
    count: coldStartLength - index,
  }));

  useEffect(() => {
    if (hasNoRanking && seed.length > 0) setDynamicConfig([...used, ...seed]);
  });

  return (hasNoRanking ? rankByUsage(seed, filters) : ranked).slice(0, coldStartLength - 1);
};
