import { useEffect } from 'react';
import type { FilterSelection } from '../storefront/StoreFilter';
import { type FilterItem, findFilter } from './FilterItem';
import { useColdStartFilters } from './useColdStartFilters';
import { type FilterUsage, useDynamicConfig } from './useDynamicConfig';

/** The filters on offer, most used first; those that the week doesn't have are passed over. */
const rankByUsage = (usage: readonly FilterUsage[], filters: readonly FilterItem[]): FilterItem[] =>
  [...usage]
    .sort((left, right) => right.count - left.count)
    .flatMap(({ filterType, filterOption }) => findFilter(filters, filterType, filterOption) ?? []);

/** What is chosen comes first, the latest choice leftmost, whether it is among the exposed filters or not. */
export const sortFiltersBySelectionOrder = (
  exposed: readonly FilterItem[],
  filters: readonly FilterItem[],
  selection: readonly FilterSelection[],
): FilterItem[] => {
  const selected = selection.flatMap(({ typeId, optionId }) => findFilter(filters, typeId, optionId) ?? []).reverse();
  return [...selected, ...exposed.filter(({ type, option }) => !findFilter(selected, type, option))];
};

interface Options {
  /** False: the row shows its filters in another order, and usage counts are neither read nor written. */
  isRanked?: boolean;
}

/** The few filters that the row offers without opening the drawer: those that this device has used most. */
export const useExposedFilters = (filters: readonly FilterItem[], { isRanked = true }: Options = {}): FilterItem[] => {
  'use no memo'; // The counts stand in the host's storage: only reading them at each render shows the latest.
  const { dynamicConfig, setDynamicConfig } = useDynamicConfig();
  const { exposedColdStartFiltersArray, isFromStatsig, coldStartLength } = useColdStartFilters(filters);

  const used = (isRanked && dynamicConfig()) || [];
  const ranked = rankByUsage(used, filters);
  // Also when this week has none of the filters that were ever used here: without a seed, the row would never show again.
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
