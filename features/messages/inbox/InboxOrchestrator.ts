/*
 * Merges the messages of several sources into one sorted list and passes deletions and read marks
 * on to every source. Nothing is cached, so each call asks the adapters again.
 */
import type { InboxMessage } from '@bridge/repositories/inbox';
import { type InboxAdapter, SalesforceInboxAdapter } from './SalesforceInboxAdapter';

/**
 * A message without a date counts as 0, the start of 1970, and so sorts below those sent later.
 */
const getTime = ({ sendDate }: InboxMessage) => (sendDate ? new Date(sendDate).getTime() : 0);

export const countUnread = (messages: readonly InboxMessage[]) => messages.filter(({ isRead }) => !isRead).length;

/** All sources of messages as one inbox. One that fails doesn't stop the others. */
export class InboxOrchestrator {
  private readonly adapters: readonly InboxAdapter[];

  constructor(adapters: readonly InboxAdapter[] = [new SalesforceInboxAdapter()]) {
    this.adapters = adapters;
  }

  /** The newest first. */
  async fetchMessages(): Promise<InboxMessage[]> {
    // A source that fails adds an empty list, so callers can't tell it from an empty inbox.
    const lists = await Promise.all(this.adapters.map((adapter) => adapter.fetchMessages().catch(() => [])));
    return lists.flat().sort((a, b) => getTime(b) - getTime(a));
  }

  async deleteMessages(ids: readonly string[]): Promise<void> {
    // Every source gets the full list of ids, including those of messages from other sources.
    if (ids.length > 0) await this.tellAll((adapter) => adapter.deleteMessages(ids));
  }

  async readAllMessages(): Promise<void> {
    await this.tellAll((adapter) => adapter.readAllMessages());
  }

  async getUnreadMessagesCount(): Promise<number> {
    // Fetches all messages just to count them; unread ones from a failed source are missing from
    // the number.
    return countUnread(await this.fetchMessages());
  }

  private async tellAll(request: (adapter: InboxAdapter) => Promise<void>) {
    await Promise.all(this.adapters.map((adapter) => request(adapter).catch(console.error)));
  }
}
