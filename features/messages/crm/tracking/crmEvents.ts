/** As the vendor's projects know them, misspelling included. */
export enum CrmEventName {
  embbeded_message_click = 'embbeded_message_click',
  embbeded_message_received = 'embbeded_message_received',
  embbeded_message_impression = 'embbeded_message_impression',
}

/**
 * Selects the path an event is posted to; the values themselves are not part of the address.
 */
export enum EmbeddedMessageEventType {
  TrackClick = 'trackClick',
  TrackReceived = 'trackReceived',
  TrackImpression = 'trackImpression',
}

/**
 * Typed as a full `Record`, so a new event type doesn't compile without a path. Each path brings
 * its own leading slash.
 */
export const EMBEDDED_MESSAGE_EVENT_PATHS: Record<EmbeddedMessageEventType, string> = {
  [EmbeddedMessageEventType.TrackClick]: '/embedded-messaging/events/click',
  [EmbeddedMessageEventType.TrackReceived]: '/embedded-messaging/events/received',
  [EmbeddedMessageEventType.TrackImpression]: '/embedded-messaging/events/session',
};
