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
    trackAnalyticsEvent(event: AnalyticsEvent): Promise<void>;
    trackOpenScreenEvent(event: OpenScreenEvent): Promise<void>;
    /** Nothing sends one yet. */
    trackSnowplowAnalyticsEvent(event: SnowplowAnalyticsEvent): Promise<void>;
  };
  SharedModulesPerformanceTracker: {
    start(trace: string): void;
    stop(trace: string): void;
    record(record: { traceName: string; userInfo: Record<string, unknown> }): void;
    incrementMetric(metric: { traceName: string; metricName: string; value: number }): void;
  };
  /** Only `track` is called yet. */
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

/** Texts, numbers, truth values, lists and records. `brand` is always among them. */
export type AnalyticsParameters = Record<string, unknown>;

/** What a customer did or saw. */
export type AnalyticsEvent = {
  /** All six are there. */
  defaultParams: {
    /** An area and an action, such as "SelectMeals_ParentCategoryClick". */
    eventName: string;
    eventCategory: string;
    eventAction: string;
    eventLabel: string;
    screenName: string;
    /** The business area that owns the event, such as "Shopping Experience". */
    tribe: string;
  };
  /** The services that it is for, of "Adjust", "Firebase" and "Statsig"; left out where the host decides. */
  destinations?: string[];
  parameters: AnalyticsParameters;
};

export type OpenScreenEvent = { screenName: string; parameters: AnalyticsParameters };

/** An event of the structured-event service, which knows what its fields hold. */
export type SnowplowAnalyticsEvent = {
  schema: string;
  eventContextEntity: EventContextEntity;
  entities: AnalyticsEntity[];
  eventSpecificationsEntity: EventSpecificationsEntity;
  parameters: AnalyticsParameters;
};

export type EventContextEntity = {
  isEcommerce?: unknown;
  priority?: unknown;
  actionType?: unknown;
  action?: unknown;
  screenName?: unknown;
  legacyEvent?: unknown;
  uiElementType?: unknown;
  uiElementName?: unknown;
  subflow?: unknown;
};

export type AnalyticsEntity = { schema: string; params: AnalyticsParameters };

export type EventSpecificationsEntity = {
  id?: unknown;
  name?: unknown;
  dataProductId?: unknown;
  dataProductName?: unknown;
  dataProductDomain?: unknown;
};

interface MessagingConfig {
  dataRegion?: string;
  /** As the vendor's project of the brand calls the app's push integration: a setting of the release. */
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
  /**
   * `customer_id` is what the gateway's "/api/customers/me/info" calls `id`, as text, and not the uuid of the token;
   * `country` is that of the record "appConfig".
   */
  setupCrmProviders: { customer_id: string; country: string };
  /** The messaging SDK needs a token to speak for the customer. */
  messagingTokenRequested: { requestId: string };
  /** The messaging SDK is about to show a message over the app. */
  messagingMessageOffered: { requestId: string; message?: { id: string; isRead?: boolean } };
  pushNotificationPermissionStatusChanged: { status: 'granted' | 'denied' };
  /** The view of that name shows itself. */
  openKorvaneFormPopUp: undefined;
  /** The customer went to another of the host's tabs. The home is called "home". */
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
