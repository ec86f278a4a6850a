/*
 * Offers two ways to report. Custom events go to analytics and, through the orchestrator, to the
 * vendor's SDK; embedded message events are posted straight to the vendor's API with a brand key
 * and a customer token. The second way needs a user id and a key and does nothing without them.
 */
import { useFetch } from '@libs/network/rest/useFetch';
import { AnalyticsEventDestination } from '@libs/observability/analytics/analyticsEvents';
import { useAnalyticsTracker } from '@libs/observability/analytics/useAnalyticsTracker';
import { useState } from 'react';
import { getAuthTokenFromCache, ITERABLE_SIGNER } from '../authToken';
import { useIterableConfig } from '../iterable/useIterableConfig';
import { CrmTrackingOrchestratorImpl, IterableCrmTrackingAdapter } from './CrmTrackingOrchestratorImpl';
import { useUserId } from './useUserId';

/** As the vendor's projects know them, misspelling included. */
export enum CrmEventName {
  embbeded_message_click = 'embbeded_message_click',
  embbeded_message_received = 'embbeded_message_received',
  embbeded_message_impression = 'embbeded_message_impression',
}

export enum EmbeddedMessageEventType {
  TrackClick = 'trackClick',
  TrackReceived = 'trackReceived',
  TrackImpression = 'trackImpression',
}

const EMBEDDED_MESSAGE_EVENT_PATHS: Record<EmbeddedMessageEventType, string> = {
  [EmbeddedMessageEventType.TrackClick]: '/embedded-messaging/events/click',
  [EmbeddedMessageEventType.TrackReceived]: '/embedded-messaging/events/received',
  [EmbeddedMessageEventType.TrackImpression]: '/embedded-messaging/events/session',
};

/**
 * `destinations` steers analytics only; the vendor gets the event whatever it holds.
 */
interface CustomEvent {
  eventName: string;
  dataFields?: Record<string, unknown>;
  destinations?: AnalyticsEventDestination[];
}

interface EmbeddedEvent {
  type: EmbeddedMessageEventType;
  payload: Record<string, unknown>;
}

const DEFAULT_DESTINATIONS = [AnalyticsEventDestination.Firebase];

/** Reports what customers do with the company's messages. */
export const useCrmTracking = () => {
  const { trackAnalyticsEvent } = useAnalyticsTracker();
  const { url, apiKey } = useIterableConfig();
  const userId = useUserId();
  const fetchFromGateway = useFetch();
  // The initializer function makes React build the orchestrator once per mounted component rather
  // than on every render. The adapter inside still reaches the one shared SDK manager, so
  // components share its state.
  const [providers] = useState(() => new CrmTrackingOrchestratorImpl([new IterableCrmTrackingAdapter()]));

  /** To analytics and to the CRM vendor. Never fails. */
  const customTrackCrmEvent = async ({
    eventName,
    dataFields = {},
    destinations = DEFAULT_DESTINATIONS,
  }: CustomEvent) => {
    // Both reports start together, and `allSettled` waits for both, so a rejection from analytics
    // neither cancels the vendor's report nor reaches the caller.
    await Promise.allSettled([
      trackAnalyticsEvent({
        defaultParams: { eventName, eventCategory: 'CRM', eventAction: 'CRM|Event', eventLabel: eventName },
        destinations,
        parameters: { ...dataFields },
      }),
      providers.track(eventName, dataFields),
    ]);
  };

  /** With the platform's own `fetch`: the gateway's would send the customer's token to the vendor. */
  const trackEmbeddedEvent = async ({ type, payload }: EmbeddedEvent) => {
    // The vendor refuses events without a user.
    if (!userId || !apiKey) return;
    // The token is requested for the same id that was checked above. A rejection here leaves this
    // function, so the caller has to handle it, as `useEmbeddedMessageTracker` does.
    const { token } = await getAuthTokenFromCache({ subscriber_id: userId, signer: ITERABLE_SIGNER }, fetchFromGateway);
    // The trailing slash goes because the paths start with one: a base ending in "/api/" and a
    // click give "/api/embedded-messaging/events/click", without a double slash.
    await fetch(url.replace(/\/$/, '') + EMBEDDED_MESSAGE_EVENT_PATHS[type], {
      method: 'POST',
      headers: { 'Content-Type': 'application/json', 'Api-Key': apiKey, Authorization: `Bearer ${token}` },
      body: JSON.stringify(payload),
    });
  };

  // Neither function is memoized here, so an effect shouldn't rely on their identity staying the
  // same between renders.
  return { customTrackCrmEvent, trackEmbeddedEvent };
};
