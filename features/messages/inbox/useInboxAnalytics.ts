/*
 * Sends the inbox's analytics events to the host. Callers get a promise without a value, and a
 * failed event rejects it.
 */
import { sendEvent } from '@bridge/events';

export const InboxScreenEvents = {
  inboxTabOpen: 'inboxTabOpen',
  inboxScrolled: 'inboxScrolled',
  inboxItemClicked: 'inboxItemClicked',
} as const;

const { inboxTabOpen, inboxScrolled, inboxItemClicked } = InboxScreenEvents;

/**
 * Made once for the module, so the functions stay the same from render to render.
 */
const analytics = {
  trackInboxTabOpenEvent: async () => void (await sendEvent(inboxTabOpen)),
  trackInboxScrolledEvent: async () => void (await sendEvent(inboxScrolled)),
  trackInboxItemClickedEvent: async (messageId: string, index: number) =>
    void (await sendEvent(inboxItemClicked, { messageId, index })),
};

/** The host reports what customers do in the inbox. */
export const useInboxAnalytics = () => analytics;
