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
  /** The week of a box that doesn't tell whose it is. */
  deliveryId: string;
  isSeamlessDowngradeEnabled: boolean;
}

/** Brings in what was changed elsewhere, such as on the website. What the customer changes here meanwhile counts more. */
export const renewBox = async ({ client, deliveryId, isSeamlessDowngradeEnabled }: Options): Promise<void> => {
  const box = getState();
  const { selection, owner, changes } = box;
  // One that is too small stands on this phone alone: the gateway's would take its place.
  if (!selection || !isQuiet(changes) || changes.standing?.errors) return;
  const hasCustomerGone = watchCustomer();
  const mark = getMark(box);
  const variables = { selectedWeek: owner.weekId ?? deliveryId, isSeamlessDowngradeEnabled };
  const cart = await fetchStoredBox(client, variables).catch(() => undefined); // The one that is there stays.
  if (cart && !hasCustomerGone()) setState(inBox(owner, (held) => learn(held, cart, mark)));
};
