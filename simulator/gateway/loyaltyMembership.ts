import { loyaltyStandings } from '../loyaltyStandings';
import { perCustomer } from './customers';

/** Where a customer stands with the loyalty programme, and after how many boxes. */
export const getMembership = perCustomer(({ kind }) => ({
  standing: loyaltyStandings[kind],
  progress: kind === 'active' ? 4 : 0,
}));
