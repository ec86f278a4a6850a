import type { InboxMessage } from '@bridge/repositories/inbox';

export class SalesforceInboxMessagesMapper {
  map(messages: readonly InboxMessage[]): InboxMessage[] {
    return messages.map((message) => ({ ...message, sendDate: this.formatSendDate(message.sendDate) }));
  }

  /** An ISO text, or milliseconds since 1970, as an ISO text in UTC; nothing for what is no date. */
  formatSendDate(value: unknown): string | undefined {
    if (!value) return undefined;
    const date = new Date(value as string | number);
    return Number.isNaN(date.getTime()) ? undefined : date.toISOString();
  }
}
