import { fetchRepository } from './fetchRepository';
import { INBOX_SALESFORCE_QUERY_KEY } from './keys';

/** A message as the host's inbox holds it; what is not named here passes through to the inbox screens. */
export interface InboxMessage extends Record<string, unknown> {
  id: string;
  isRead?: boolean;
  sendDate?: string;
}

interface InboxRepository {
  messages?: InboxMessage[];
}

export const SalesforceInboxDataAccess = {
  repositoryKey: INBOX_SALESFORCE_QUERY_KEY,
  /** Read anew each time the inbox loads, not through the cache. */
  fetch: () => fetchRepository<InboxRepository>(INBOX_SALESFORCE_QUERY_KEY, { messages: [] }),
};
