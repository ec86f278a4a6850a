import type { FilterSelection } from '../storefront/StoreFilter';
import { type FilterItem, findFilter } from './FilterItem';
import type { FilterUsage } from './useDynamicConfig';

/** The filters on offer, most used first; those that the week doesn't have are passed over. */
export const rankByUsage = (usage: readonly FilterUsage[], filters: readonly FilterItem[]): FilterItem[] =>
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
