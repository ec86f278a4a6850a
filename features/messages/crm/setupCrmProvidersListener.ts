import { SharedModulesEventEmitter, type Subscription } from '@bridge/events';
import { startCrm } from './startCrm';

let subscription: Subscription | undefined;

const removeSubscription = (log: string) => {
  if (!subscription) return;
  subscription.remove();
  subscription = undefined;
  console.debug(`[CRM] ${log}`);
};

/** The host says when a customer's messaging may start. The code for it is loaded only then. */
export const setupCrmProvidersListener = (): void => {
  removeSubscription('Removed existing setupCrmProviders listener');
  subscription = SharedModulesEventEmitter.addListener('setupCrmProviders', (event) => {
    void startCrm(event);
  });
  console.debug('[CRM] Set up setupCrmProviders listener');
};

export const cleanupSetupCrmProvidersListener = (): void => removeSubscription('Cleaned up setupCrmProviders listener');
