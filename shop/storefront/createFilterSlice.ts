import type { TypedSliceCreator } from '@app/typing/TypedSliceCreator';
import { FilterChoiceEnum, type FilterSelection, type StoreFilter } from './StoreFilter';

type OnFilterAdded = (typeId: string, optionId: string) => void;

/** The chosen options after a tap on one of them. A second tap takes it back, also where only one may be chosen. */
export const toggleFilterSelection = (
  filters: StoreFilter[],
  selected: FilterSelection[],
  typeId: string,
  optionId: string,
  onAdd?: OnFilterAdded,
): FilterSelection[] => {
  const filter = filters.find(({ type }) => type === typeId);
  if (!filter) return selected;

  const others = selected.filter((choice) => choice.optionId !== optionId || choice.typeId !== typeId);
  if (others.length < selected.length) return others;

  onAdd?.(typeId, optionId);
  const kept = filter.choice === FilterChoiceEnum.Multi ? selected : selected.filter((it) => it.typeId !== typeId);
  return [...kept, { optionId, typeId }];
};

export const TOGGLE_FILTER_DEBOUNCE_MS = 300;

export const clearFilterSelection = () => ({ selectedFilterIds: [] as FilterSelection[] });

export interface FilterSlice {
  selectedFilterIds: FilterSelection[];
  availableFilters: StoreFilter[];
  setAvailableFilters: (filters: StoreFilter[]) => void;
  /** Gives back the new choice at once. The store, and with it the listing, follows a moment after the last tap. */
  toggleFilterSelection: (typeId: string, optionId: string, onAdd?: OnFilterAdded) => FilterSelection[];
  clearFilters: () => void;
}

export const createFilterSlice: TypedSliceCreator<FilterSlice, FilterSlice> = (set, get, store) => {
  let pending: FilterSelection[] | undefined;
  let timer: ReturnType<typeof setTimeout> | undefined;
  const discardPending = () => {
    clearTimeout(timer);
    pending = undefined;
  };
  // When the filters change otherwise, such as with the week, a tap that still waits must not undo that.
  store.subscribe((state, previous) => state.selectedFilterIds !== previous.selectedFilterIds && discardPending());

  return {
    ...clearFilterSelection(),
    availableFilters: [],
    setAvailableFilters: (availableFilters) => set({ availableFilters }),
    toggleFilterSelection: (typeId, optionId, onAdd) => {
      const { availableFilters, selectedFilterIds } = get();
      const toggled = toggleFilterSelection(availableFilters, pending ?? selectedFilterIds, typeId, optionId, onAdd);
      pending = toggled;
      clearTimeout(timer);
      timer = setTimeout(() => {
        pending = undefined;
        set({ selectedFilterIds: toggled });
      }, TOGGLE_FILTER_DEBOUNCE_MS);
      return toggled;
    },
    clearFilters: () => set(clearFilterSelection()),
  };
};
