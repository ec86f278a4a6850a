import type { Customer } from '../customers';

/** Whom the answer is for, and the address under which pictures are found. */
export interface Viewer {
  customer: Customer;
  origin: string;
}
