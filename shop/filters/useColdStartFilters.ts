import { RTEStoreModuleFeatureContentKeys } from '@bridge/remote-config/contentKeys';
import { useFeatureContent } from '@bridge/remote-config/useFeatureContent';
import { type FilterItem, findFilter } from './FilterItem';

export const coldStartContent = { key: RTEStoreModuleFeatureContentKeys.COLD_START_FILTERS, defaultContent: {} };

const builtIn = [
  { position: 1, type: 'sort-by', option: 'recommended' },
  { position: 2, type: 'main-protein', option: 'beef' },
  { position: 3, type: 'main-protein', option: 'pork' },
  { position: 4, type: 'main-protein', option: 'poultry' },
  { position: 5, type: 'diet', option: 'vegetarian' },
  { position: 6, type: 'diet', option: 'high-protein' },
];

/** The first filters on a device where none was ever used: those of the host's remote content, else the built-in ones. */
export const useColdStartFilters = (filters: readonly FilterItem[]) => {
  const { data } = useFeatureContent(coldStartContent);
  const { cold_start_filters: remote = [] } = data ?? {};
  const isFromStatsig = remote.length > 0;
  const coldStartFilters = isFromStatsig ? remote : builtIn;

  return {
    exposedColdStartFiltersArray: [...coldStartFilters]
      .sort((left, right) => left.position - right.position)
      .flatMap(({ type, option }) => findFilter(filters, type, option) ?? []),
    isFromStatsig,
    coldStartLength: coldStartFilters.length,
  };
};
