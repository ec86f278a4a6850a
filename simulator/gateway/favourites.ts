import { perCustomer } from './customers';

/** The ids of the products that the customer marked. */
export const getFavourites = perCustomer(() => new Set<string>());
