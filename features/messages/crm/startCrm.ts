import type { HostEvents } from '@bridge/hostContract';
import { maskSecrets } from '@bridge/maskSecrets';
import { watchCustomer } from '@bridge/repositories/customerChange';
import { getInternalFetch } from '@libs/network/rest/fetchClient';
import { defaultCrmOrchestrator } from './defaultCrmOrchestrator';
import { buildSpsIdKey, getSubscriberPreferences } from './subscriberPreferences';

type Announcement = HostEvents['setupCrmProviders'];

const isAnnouncement = (event: unknown): event is Announcement => {
  if (typeof event !== 'object' || event === null) return false;
  const { customer_id, country } = event as Partial<Announcement>;
  return typeof customer_id === 'string' && typeof country === 'string';
};

let announced: string | undefined;

/** Tells at any later time whether this is still the customer whom the host announced last. */
const follow = ({ customer_id, country }: Announcement) => {
  const own = buildSpsIdKey(customer_id, country);
  const hasCustomerGone = watchCustomer();
  announced = own;
  return () => announced === own && !hasCustomerGone();
};

/**
 * Connects the customer to the company's messaging. The host isn't told how it went: its next announcement begins anew.
 * One that takes long ends when somebody else comes, who would get this customer's messages.
 */
export const startCrm = async (event: unknown): Promise<void> => {
  if (!isAnnouncement(event)) {
    console.error(`Malformed setupCrmProviders event arrived from Native:\n${JSON.stringify(maskSecrets(event))}`);
    return;
  }
  const { customer_id, country } = event;
  const isCurrent = follow(event);
  const fetch = getInternalFetch();
  console.debug(`[CRM] Setting up CRM providers, country: ${country}`);
  try {
    const queryKey = ['subscriber-preferences', customer_id, country];
    const { id } = await getSubscriberPreferences({ customer_id, country }, queryKey, fetch);
    console.debug('[CRM] Successfully fetched subscriber preferences');
    await defaultCrmOrchestrator(id, fetch, isCurrent);
  } catch {
    if (isCurrent()) console.error('Failed to initialize CRM providers: An error occurred during initialization.');
    else console.debug('[CRM] Ended: the customer has gone');
  }
};
