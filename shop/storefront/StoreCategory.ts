export interface StoreSubcategory {
  id: string;
  name: string;
  itemCount: number;
}

/** One category of a week's menu. */
export interface StoreCategory {
  id: string;
  name: string;
  /** How many products it has under the chosen filters. */
  itemCount: number;
  /** How many it has without them. */
  unfilteredItemCount?: number;
  isFiltersDisabled?: boolean | null;
  subcategories: StoreSubcategory[];
  applicablePromiseType?: string;
}
