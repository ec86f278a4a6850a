import { onSignOut } from '@app/sign-out/onSignOut';
import { ITERABLE_DEFAULTS, ITERABLE_ERRORS } from './config';
import { hostMessagingSDK, type MessagingSDK, type SDKConfig } from './MessagingSDK';

export interface IterableInitConfig {
  apiKey?: string;
  config: SDKConfig;
  /** The subscriber's id. */
  userId: string;
}

/** All calls to the vendor's SDK go through here. Events are dropped until the SDK knows the customer. */
export class IterableSDKManager {
  private readonly sdk: MessagingSDK;
  private initialized = false;

  constructor(sdk: MessagingSDK = hostMessagingSDK) {
    this.sdk = sdk;
  }

  async initialize({ apiKey, config, userId }: IterableInitConfig): Promise<void> {
    try {
      if (!apiKey) throw new Error(ITERABLE_ERRORS.INVALID_API_KEY);
      config.autoPushRegistration = ITERABLE_DEFAULTS.AUTO_PUSH_REGISTRATION;
      this.sdk.initialize(apiKey, config);
      this.sdk.setUserId(userId);
      this.sdk.updateUser({}, true);
      this.initialized = true;
      console.debug('[Iterable] SDK initialized');
    } catch (error) {
      this.initialized = false;
      throw error instanceof Error ? error : new Error(ITERABLE_ERRORS.INITIALIZATION_FAILED);
    }
  }

  async trackEvent(name: string, dataFields: Record<string, unknown>): Promise<void> {
    if (this.initialized) await this.sdk.trackEvent(name, dataFields);
  }

  /** Drops events until the next customer is known: the SDK would count them as the last one's. */
  forgetCustomer(): void {
    this.initialized = false;
  }
}

export const createIterableSDKManager = (sdk: MessagingSDK) => new IterableSDKManager(sdk);

export const SharedModulesIterable = new IterableSDKManager();

onSignOut(() => SharedModulesIterable.forgetCustomer());
