/**
 * Names the screens of the stack; neither takes any params.
 */
export enum CommsStackRoutes {
  NotificationsOptIn = 'NotificationsOptIn',
  Inbox = 'Inbox',
}

export type CommsStackParamsList = Record<CommsStackRoutes, undefined>;
