import { SharedModulesEventEmitter, type Subscription } from '@bridge/events';
import type { HostEvents, HostModules } from '@bridge/hostContract';
import { hostModule } from '@bridge/hostModule';

type Module = HostModules['SharedModulesMessaging'];
type InAppMessage = HostEvents['messagingMessageOffered']['message'];

export interface SDKConfig {
  dataRegion?: string;
  pushIntegrationName?: string;
  autoPushRegistration?: boolean;
  /** Asked whenever the SDK needs a token. */
  authHandler?: () => Promise<string>;
  /** Decides on each message that is about to show over the app. */
  inAppHandler?: (message?: InAppMessage) => 'show' | 'skip';
}

/** What the layer needs of the CRM vendor's SDK. */
export interface MessagingSDK {
  initialize(apiKey: string, config: SDKConfig): void;
  setUserId(userId: string): void;
  updateUser(dataFields: Record<string, unknown>, mergeNestedObjects: boolean): void;
  trackEvent(name: string, dataFields: Record<string, unknown>): Promise<void>;
}

/** Calls the host's module without waiting, and logs a failure. */
const tell = (call: (module: Module) => Promise<void>) =>
  void call(hostModule('SharedModulesMessaging')).catch((error) => console.error('[CRM] The SDK failed:', error));

let subscriptions: Subscription[] = [];

const answerFor = ({ authHandler, inAppHandler }: SDKConfig) => {
  for (const subscription of subscriptions) subscription.remove();
  subscriptions = [
    SharedModulesEventEmitter.addListener('messagingTokenRequested', async ({ requestId }) => {
      const token = await authHandler?.().catch(() => undefined);
      tell((module) => module.answerTokenRequest(requestId, token ?? null));
    }),
    SharedModulesEventEmitter.addListener('messagingMessageOffered', ({ requestId, message }) =>
      tell((module) => module.answerMessageOffer(requestId, inAppHandler?.(message) ?? 'show')),
    ),
  ];
};

/** The SDK is part of the host. When it needs an answer from the layer, the host sends an event. */
export const hostMessagingSDK: MessagingSDK = {
  initialize: (apiKey, config) => {
    const { dataRegion, pushIntegrationName, autoPushRegistration } = config;
    answerFor(config);
    tell((module) => module.initialize(apiKey, { dataRegion, pushIntegrationName, autoPushRegistration }));
  },
  setUserId: (userId) => tell((module) => module.setUserId(userId)),
  updateUser: (dataFields, mergeNestedObjects) => tell((module) => module.updateUser(dataFields, mergeNestedObjects)),
  trackEvent: async (name, dataFields) => hostModule('SharedModulesMessaging').trackEvent(name, dataFields),
};
