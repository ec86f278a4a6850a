/*
 * Forwards events to the shared SDK manager and logs a failure instead of passing it on, so
 * awaiting `track` doesn't reject.
 */
import { SharedModulesIterable } from '../iterable/IterableSDKManager';
import type { CrmTrackingAdapter } from './CrmTrackingOrchestratorImpl';

export class IterableCrmTrackingAdapter implements CrmTrackingAdapter {
  async track(eventName: string, dataFields: Record<string, unknown>): Promise<void> {
    try {
      await SharedModulesIterable.trackEvent(eventName, dataFields);
    } catch {
      console.error('[CRM] Iterable adapter track failed');
    }
  }
}
