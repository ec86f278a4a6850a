/*
 * Turns a message into the payload for a received, impression or click event and sends it through
 * `useCrmTracking`. All three go through `track`, which logs failures as warnings, so a screen can
 * call them without handling errors. While the user id is empty, the payload is still built but
 * nothing is sent.
 */
import { SessionManager } from '@libs/tracing/SessionManager';
import { EmbeddedMessageEventType, useCrmTracking } from './useCrmTracking';
import { useUserId } from './useUserId';

interface EmbeddedMessage {
  id: string;
  metadata: { placementId: number | string };
}

interface MessageButton {
  link?: string;
}

const { TrackReceived, TrackImpression, TrackClick } = EmbeddedMessageEventType;

const describe = ({ id, metadata }: EmbeddedMessage) => ({ messageId: id, placementId: metadata.placementId });

/** What a screen reports of a message that the CRM vendor places in it. Never fails. */
export const useEmbeddedMessageTracker = () => {
  const { trackEmbeddedEvent } = useCrmTracking();
  const userId = useUserId();

  // The payload comes as a function so that it is built inside the `try`: an error while reading
  // the message or the session span is logged too, not thrown at the screen.
  const track = async (type: EmbeddedMessageEventType, name: string, getPayload: () => Record<string, unknown>) => {
    try {
      await trackEmbeddedEvent({ type, payload: getPayload() });
    } catch (error) {
      console.warn(`Failed to track embedded message ${name}:`, error);
    }
  };

  return {
    trackMessageReceived: (message: EmbeddedMessage) =>
      track(TrackReceived, 'received', () => ({ userId, ...describe(message) })),
    // Each call reports one display with a duration of 0, and the session's start and end are both
    // the moment of the call.
    trackMessageImpression: (message: EmbeddedMessage) =>
      track(TrackImpression, 'impression', () => ({
        userId,
        impressions: [{ displayCount: 1, displayDuration: 0, ...describe(message) }],
        session: {
          id: SessionManager.getInstance().getSessionSpan().spanContext().spanId,
          start: Date.now(),
          end: Date.now(),
        },
      })),
    // The default keeps `clickedUrl` in the body, since `JSON.stringify` leaves out undefined
    // values.
    trackButtonClick: ({ link = '' }: MessageButton, message: EmbeddedMessage) =>
      track(TrackClick, 'button click', () => ({ userId, ...describe(message), clickedUrl: link })),
  };
};
