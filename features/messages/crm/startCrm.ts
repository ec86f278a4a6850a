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

/** The function that it returns tells whether the host has announced nobody else since, and nobody has signed out. */
const follow = ({ customer_id, country }: Announcement) => {
  const own = buildSpsIdKey(customer_id, country);
  const hasCustomerGone = watchCustomer();
  announced = own;
  return () => announced === own && !hasCustomerGone();
};

/**
 * Connects the customer to the company's messaging. The host isn't told how it went: its next announcement begins anew.
 * A start that is still under way when somebody else comes is given up, or they would get this customer's messages.
 */
export const startCrm = async (event: unknown): Promise<void> => {
  if (!isAnnouncement(event)) {
    console.error(`Malformed setupCrmProviders event arrived from Native:\n${JSON.stringify(maskSecrets(event))}`);
    return;
  }
  const { customer_id, country } = event;
  const isCurrent = follow(event);
  const fetch = getInternalFetch();
  const customer = `customer_id: ${customer_id}, country: ${country}`;
  console.debug(`[CRM] Setting up CRM providers ${customer}`);
  try {
    console.debug(`[CRM] Fetching subscriber preferences for ${customer}`);
    const queryKey = ['subscriber-preferences', customer_id, country];
    const { id } = await getSubscriberPreferences({ customer_id, country }, queryKey, fetch);
    console.debug('[CRM] Successfully fetched subscriber preferences');
    await defaultCrmOrchestrator(id, fetch, isCurrent);
  } catch {
    if (isCurrent()) console.error('Failed to initialize CRM providers: An error occurred during initialization.');
    else console.debug('[CRM] Ended: the customer has gone');
  }
};
