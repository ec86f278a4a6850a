import { FilterChoiceEnum, type FilterSelection, type StoreFilter } from './StoreFilter';

export type OnFilterAdded = (typeId: string, optionId: string) => void;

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
