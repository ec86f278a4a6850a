/*
 * Sets what a source must offer to `InboxOrchestrator`, which expects failures as rejected
 * promises.
 */
import type { InboxMessage } from '@bridge/repositories/inbox';

/** A source of messages. */
export interface InboxAdapter {
  fetchMessages(): Promise<InboxMessage[]>;
  deleteMessages(ids: readonly string[]): Promise<void>;
  readAllMessages(): Promise<void>;
}
