/*
 * Names the inbox events for the host and sends them. The promise of sendEvent goes back to the
 * caller, who has to handle a refusal.
 */
import { sendEvent, withPayload } from '@bridge/events';

export const SalesforceInboxEvents = {
  deleteSalesforceInboxMessages: 'deleteSalesforceInboxMessages',
  readAllSalesforceInboxMessages: 'readAllSalesforceInboxMessages',
} as const;

/** The host changes its record first, and answers then. */
export const deleteSalesforceInboxMessages = (ids: readonly string[]) =>
  sendEvent(SalesforceInboxEvents.deleteSalesforceInboxMessages, withPayload(ids));
/**
 * Without ids, the payload is still sent, as the text 'null'.
 */
export const readAllSalesforceInboxMessages = () =>
  sendEvent(SalesforceInboxEvents.readAllSalesforceInboxMessages, withPayload(null));
