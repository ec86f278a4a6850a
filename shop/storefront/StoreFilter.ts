export enum FilterChoiceEnum {
  Single = 'Single',
  Multi = 'Multi',
}

export enum FilterTypeEnum {
  /** Sorting is offered among the filters. */
  SortBy = 'sort-by',
}

export interface StoreFilter {
  title: string;
  /** The id of the group, such as "protein". */
  type: string;
  choice: FilterChoiceEnum;
  options: { title: string; type: string }[];
}

/** One chosen option. */
export interface FilterSelection {
  optionId: string;
  typeId: string;
}
