import type { GetCartForSelectedWeekQuery } from '@graphql';

/** How far the loading of a week's box is. */
export type CartState =
  | { state: 'loading' }
  | { state: 'error'; error?: Error; refetch: () => void }
  | { state: 'success'; data: { cart: GetCartForSelectedWeekQuery }; refetch: () => void };
