/*
 * Holds the messages for one mounted component. Changes go to the host first, and the list is then
 * fetched again rather than edited here; if the host refuses, the old list stays.
 */
import type { InboxMessage } from '@bridge/repositories/inbox';
import { useEffect, useEffectEvent, useState } from 'react';
import { InboxOrchestrator } from './InboxOrchestrator';

/** The customer's messages as of the last refresh. */
export const useInboxMessages = () => {
  // The initializer function makes one orchestrator per mount, not one per render.
  const [inbox] = useState(() => new InboxOrchestrator());
  const [messages, setMessages] = useState<InboxMessage[]>([]);

  const refreshMessages = async () => setMessages(await inbox.fetchMessages());
  const deleteMessages = async (ids: readonly string[]) => {
    await inbox.deleteMessages(ids);
    await refreshMessages();
  };
  const readAllMessages = async () => {
    await inbox.readAllMessages();
    await refreshMessages();
  };

  const load = useEffectEvent(refreshMessages);
  useEffect(() => void load(), []);

  return { messages, refreshMessages, deleteMessages, readAllMessages };
};
