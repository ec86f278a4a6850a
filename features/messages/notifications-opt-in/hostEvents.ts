import { sendEvent } from '@bridge/events';

export const PermissionStatus = { granted: 'granted', denied: 'denied' } as const;

export const NotificationOptInScreenEvents = {
  requestPushNotificationPermission: 'requestPushNotificationPermission',
  pushNotificationPermissionStatusChanged: 'pushNotificationPermissionStatusChanged',
} as const;

/** Has the host show the system's own question. What the customer chose comes back as an event. */
export const requestPermission = () => sendEvent(NotificationOptInScreenEvents.requestPushNotificationPermission);
