import type { ApolloClient } from '@apollo/client';
import { watchCustomer } from '@bridge/repositories/customerChange';
import { inBox } from './boxes';
import { isQuiet } from './changes';
import { getMark, learn } from './gatewayBox';
import { fetchStoredBox } from './storedCart';
import { useMealSelection } from './useMealSelection';

const { getState, setState } = useMealSelection;

interface Options {
  client: ApolloClient;
  /** Counts only for a box that was filled before its week was known. */
  deliveryId: string;
  isSeamlessDowngradeEnabled: boolean;
}

/** Brings in what was changed elsewhere, such as on the website, unless the customer changes something here meanwhile. */
export const renewBox = async ({ client, deliveryId, isSeamlessDowngradeEnabled }: Options): Promise<void> => {
  const box = getState();
  const { selection, owner, changes } = box;
  // A selection that is too small exists only on this phone, and would be replaced by what the gateway has.
  if (!selection || !isQuiet(changes) || changes.standing?.errors) return;
  const hasCustomerGone = watchCustomer();
  const mark = getMark(box);
  const variables = { selectedWeek: owner.weekId ?? deliveryId, isSeamlessDowngradeEnabled };
  const cart = await fetchStoredBox(client, variables, owner).catch(() => undefined); // The one that is there stays.
  if (cart && !hasCustomerGone()) setState(inBox(owner, (held) => learn(held, cart, mark)));
};
