import { type InboxMessage, SalesforceInboxDataAccess } from '@bridge/repositories/inbox';
import { deleteSalesforceInboxMessages, readAllSalesforceInboxMessages } from './hostEvents';
import type { InboxAdapter } from './InboxAdapter';
import { SalesforceInboxMessagesMapper } from './SalesforceInboxMessagesMapper';

const failingAs = async (description: string, request: () => Promise<unknown>) => {
  try {
    await request();
  } catch (error) {
    console.error(`${description}:`, error);
    throw error;
  }
};

/** The messages that the host keeps. */
export class SalesforceInboxAdapter implements InboxAdapter {
  private readonly mapper = new SalesforceInboxMessagesMapper();

  async fetchMessages(): Promise<InboxMessage[]> {
    try {
      const { messages = [] } = await SalesforceInboxDataAccess.fetch();
      return this.mapper.map(messages);
    } catch (error) {
      console.error('Failed to fetch Salesforce messages:', error);
      return [];
    }
  }

  deleteMessages(ids: readonly string[]) {
    return failingAs('Failed to delete Salesforce messages', () => deleteSalesforceInboxMessages(ids));
  }

  readAllMessages() {
    return failingAs('Failed to mark all Salesforce messages as read', readAllSalesforceInboxMessages);
  }
}
