import { renewPrices } from '@libs/network/data/renewPrices';

const cache = { invalidateBenefits: renewPrices };

/**
 * For whoever opened the host's benefits drawer: what changed there, and the prices that follow from it, are loaded again
 * on every screen that shows them.
 */
export const useBenefitsDrawerCache = () => cache;
