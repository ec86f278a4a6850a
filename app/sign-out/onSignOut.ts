import { runGuarded } from '@libs/network/data/invalidation';

type Reset = () => void;

const resets = new Set<Reset>();

/** Every store that keeps a customer's data registers its reset here; gives back how to take it out again. */
export const onSignOut = (reset: Reset) => {
  resets.add(reset);
  return () => void resets.delete(reset);
};

export const resetCustomerStores = () => runGuarded('[SignOut] A store could not be emptied:', [...resets]);
