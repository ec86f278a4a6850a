/*
 * Reads the inbox through the bridge, and asks the host by event to delete messages or mark them
 * as read. Fetched messages pass through the mapper, which brings their dates into one format. A
 * failed fetch is logged and gives an empty list, while a failed change is logged and thrown again
 * for the caller to handle.
 */
import { sendEvent, withPayload } from '@bridge/events';
import { type InboxMessage, SalesforceInboxDataAccess } from '@bridge/repositories/inbox';

/** A source of messages. */
export interface InboxAdapter {
  fetchMessages(): Promise<InboxMessage[]>;
  deleteMessages(ids: readonly string[]): Promise<void>;
  readAllMessages(): Promise<void>;
}

export const SalesforceInboxEvents = {
  deleteSalesforceInboxMessages: 'deleteSalesforceInboxMessages',
  readAllSalesforceInboxMessages: 'readAllSalesforceInboxMessages',
} as const;

/** Both promises resolve when the host has changed its record. */
const deleteSalesforceInboxMessages = (ids: readonly string[]) =>
  sendEvent(SalesforceInboxEvents.deleteSalesforceInboxMessages, withPayload(ids));
const readAllSalesforceInboxMessages = () =>
  sendEvent(SalesforceInboxEvents.readAllSalesforceInboxMessages, withPayload(null));

class SalesforceInboxMessagesMapper {
  map(messages: readonly InboxMessage[]): InboxMessage[] {
    return messages.map((message) => ({ ...message, sendDate: this.formatSendDate(message.sendDate) }));
  }

  /** An ISO text, or milliseconds since 1970, as an ISO text in UTC; nothing for what is no date. */
  formatSendDate(value: unknown): string | undefined {
    // Null has to stop here: new Date(null) is a valid date in 1970.
    if (!value) return undefined;
    const date = new Date(value as string | number);
    // toISOString throws on an invalid date, so one unreadable text such as 'soon' would otherwise
    // fail the whole list.
    return Number.isNaN(date.getTime()) ? undefined : date.toISOString();
  }
}

/**
 * Logs the failure under its description and rethrows the same error. The request's result is
 * dropped, so callers learn only that it succeeded.
 */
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
      // The default replaces undefined only. A null list would throw in the mapper and end in the
      // catch below.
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
