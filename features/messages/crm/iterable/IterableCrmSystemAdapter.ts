/*
 * Lets the shared SDK manager be started as one of the CRM systems. The configuration comes
 * through the constructor or `setConfig` and has to be there before `initialize`, which otherwise
 * warns and returns.
 */
import type { CrmSystem } from '../CrmSystemsOrchestratorImpl';
import { type IterableInitConfig, type IterableSDKManager, SharedModulesIterable } from './IterableSDKManager';

/** Starts the vendor's SDK, unless the brand has no key. */
export class IterableCrmSystemAdapter implements CrmSystem {
  private readonly manager: IterableSDKManager;
  private config?: IterableInitConfig;

  constructor(manager: IterableSDKManager = SharedModulesIterable, config?: IterableInitConfig) {
    this.manager = manager;
    this.config = config;
  }

  setConfig(config: IterableInitConfig): void {
    this.config = config;
  }

  async initialize(): Promise<void> {
    if (!this.config) {
      console.warn('Iterable configuration not set, skipping initialization');
      return;
    }
    // The manager throws without a key, so returning here keeps a brand that has none from
    // counting as a failed start.
    if (!this.config.apiKey) {
      console.warn('Iterable API key not available, skipping initialization');
      return;
    }
    try {
      await this.manager.initialize(this.config);
    } catch (error) {
      console.error('Failed to initialize Iterable CRM system: Initialization failed due to a configuration error.');
      throw error;
    }
  }
}
