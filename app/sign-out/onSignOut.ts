import { runGuarded } from '@libs/network/data/invalidation';

type Reset = () => void;

const resets = new Set<Reset>();

/** For everything that keeps a customer's data: it is emptied when that customer signs out. Gives back the way out. */
export const onSignOut = (reset: Reset) => {
  resets.add(reset);
  return () => void resets.delete(reset);
};

export const resetCustomerStores = () => runGuarded('[SignOut] A store could not be emptied:', [...resets]);
