export interface Page<Item> {
  /** Items in this page. */
  count: number;
  /** Items in all pages. */
  total: number;
  take: number;
  skip: number;
  items: Item[];
}
