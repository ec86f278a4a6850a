/** A filter that a row can show as a chip. */
export interface FilterItem {
  /** The group's key, such as "diet". */
  type: string;
  /** The key within the group. */
  option: string;
  title: string;
}

export const findFilter = (filters: readonly FilterItem[], type: string, option: string) =>
  filters.find((filter) => filter.type === type && filter.option === option);
