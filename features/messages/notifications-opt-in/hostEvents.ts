import { sendEvent } from '@bridge/events';

export const PermissionStatus = { granted: 'granted', denied: 'denied' } as const;

export const NotificationOptInScreenEvents = {
  requestPushNotificationPermission: 'requestPushNotificationPermission',
  pushNotificationPermissionStatusChanged: 'pushNotificationPermissionStatusChanged',
} as const;

/** The host shows the system's dialog, and sends the customer's choice as an event. */
export const requestPermission = () => sendEvent(NotificationOptInScreenEvents.requestPushNotificationPermission);
