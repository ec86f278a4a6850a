/**
 * What the native host puts among React Native's native modules, and what it emits as device events. A native engineer
 * implements this file; the simulated host does so too. The events, their arguments and answers stand beside the code
 * that sends them, in ./repositories.
 */
export type EventArgument = Record<string, unknown>;

export interface HostModules {
  SharedModulesBridge: {
    /**
     * Settles with the host's answer; rejects when the host reports a failure. Never answers synchronously. An event
     * without an argument hands over null.
     */
    sendEvent(name: string, argument: EventArgument | undefined): Promise<unknown>;
  };
  /** Synchronous and lasting: a read returns what the last write stored, in this run and in later ones. */
  SharedModulesLocalStorage: {
    getString(key: string): string | null | undefined;
    getBoolean(key: string): boolean | null | undefined;
    set(key: string, value: string | boolean): void;
    remove(key: string): void;
  };
  SharedModulesFeatureToggleProvider: {
    isEnabled(request: { featureKey: string; attributes?: Record<string, unknown> }): Promise<boolean>;
  };
  /** Screens wait for it, for 2 seconds at most. */
  SharedModulesFeatureContent: {
    getContent(request: { key: string; attributes?: Record<string, unknown> }): Promise<unknown>;
  };
  SharedModulesNavigation: {
    /** The link that opened the app, once. A navigation container waits for it, for 2 seconds at most. */
    getInitialURL(): Promise<string | null | undefined>;
  };
  SharedModulesAnalyticsTracker: {
    trackAnalyticsEvent(event: Record<string, unknown>): Promise<void>;
    trackOpenScreenEvent(event: Record<string, unknown>): Promise<void>;
    trackSnowplowAnalyticsEvent(event: Record<string, unknown>): Promise<void>;
  };
  SharedModulesPerformanceTracker: {
    start(trace: string): void;
    stop(trace: string): void;
    record(record: { traceName: string; userInfo: Record<string, unknown> }): void;
    incrementMetric(metric: { traceName: string; metricName: string; value: number }): void;
  };
  SharedModulesUserInsightsTracker: {
    track(event: string): Promise<void>;
    trackAndPresent(event: string): Promise<void>;
    setVisitorAttribute(attribute: VisitorAttributeParams): Promise<void>;
    setVisitorAttributes(attributes: Record<string, string>): Promise<void>;
    setUserIdentifier(identifier: string): Promise<void>;
    configure(environment: string): Promise<void>;
    logout(): Promise<void>;
  };
  /** The CRM vendor's messaging SDK. What it asks for arrives as the two events "messaging…". */
  SharedModulesMessaging: {
    initialize(apiKey: string, config: MessagingConfig): Promise<void>;
    setUserId(userId: string): Promise<void>;
    updateUser(dataFields: Record<string, unknown>, mergeNestedObjects: boolean): Promise<void>;
    trackEvent(name: string, dataFields: Record<string, unknown>): Promise<void>;
    /** Null: there is none. */
    answerTokenRequest(requestId: string, token: string | null): Promise<void>;
    answerMessageOffer(requestId: string, answer: 'show' | 'skip'): Promise<void>;
  };
  SharedModulesSharedURLs: {
    getSharedURLs(): Promise<string[]>;
    clearSharedURLs(urls: string[]): Promise<void>;
  };
  SharedModulesErrorReporter: {
    reportError(error: { name: string; message: string; stack?: string }): void;
    reportMessage(message: string): void;
  };
}

export interface MessagingConfig {
  dataRegion?: string;
  pushIntegrationName?: string;
  autoPushRegistration?: boolean;
}

export interface VisitorAttributeParams {
  name: string;
  value: string;
}

export type HostModuleName = keyof HostModules;

/** Device events from the host, each with the argument that its listeners get. */
export interface HostEvents {
  setRepository: { repository: string; data: string };
  /** `customer_id` is the number that the customer's record calls `id`, not the uuid of the token. */
  setupCrmProviders: { customer_id: string; country: string };
  /** The messaging SDK needs a token to speak for the customer. */
  messagingTokenRequested: { requestId: string };
  /** The messaging SDK is about to show a message over the app. */
  messagingMessageOffered: { requestId: string; message?: { id: string; isRead?: boolean } };
  pushNotificationPermissionStatusChanged: { status: string };
  openKorvaneFormPopUp: undefined;
  tabStateChanged: { tabName: string };
  deliveriesUpdated: DeliveriesUpdate;
  /** A link that the host received while the layer runs, usually without a scheme: "store?week=2027-W02". */
  executeDeeplink: { url: string };
  subscriptionsChanged: undefined;
  sharedUrlsChanged: undefined;
}

export interface DeliveriesUpdate {
  action:
    | 'skipped'
    | 'unskipped'
    | 'rescheduled'
    | 'bulkRescheduled'
    | 'donated'
    | 'undonated'
    | 'resized'
    | 'accountSettingsUpdated'
    | 'ACCOUNT_SETTINGS_UPDATED';
  week?: string;
}
