import { localStorage } from '@bridge/localStorage';
import type { FetchFunction, RequestKey } from '@libs/network/rest/types';
import { retryWithBackoff } from './retryWithBackoff';

export const LOCALSTORE_SPS_ID_KEY_PREFIX = 'crm.sps.id';

/** In lower case, since the host's event and the app configuration may write the country differently. */
export const buildSpsIdKey = (customerId: string, country: string) =>
  `${LOCALSTORE_SPS_ID_KEY_PREFIX}.${country.toLowerCase()}.${customerId}`;

/** The id under which the CRM vendor knows a customer. */
export const getCachedSubscriberPreferencesId = (customerId: string, country: string): string | null =>
  localStorage.getString(buildSpsIdKey(customerId, country)) ?? null;

interface Params {
  customer_id: string;
  country: string;
}

interface Subscriber {
  id: string;
}

/** The gateway is asked once for each customer and market: the id never changes. */
export const getSubscriberPreferences = async (
  { customer_id, country }: Params,
  queryKey: RequestKey,
  fetch: FetchFunction,
): Promise<Subscriber> => {
  const id = getCachedSubscriberPreferencesId(customer_id, country);
  if (id) {
    console.debug('[CRM] Returning cached subscriber preferences');
    return { id };
  }
  const subscriber = await retryWithBackoff(
    async (): Promise<Subscriber> =>
      (await fetch('/api/subscriber', queryKey, { query: { customer_id, country } })).json(),
    { operationName: 'fetch subscriber preferences' },
  );
  if (subscriber?.id) localStorage.set(buildSpsIdKey(customer_id, country), subscriber.id);
  return subscriber;
};
