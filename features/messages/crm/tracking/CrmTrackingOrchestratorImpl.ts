/*
 * Passes each event to a list of adapters at the same time and logs the ones that reject. The
 * vendor's adapter forwards to the shared SDK manager, which drops events until the SDK has been
 * initialized for a customer.
 */
import { SharedModulesIterable } from '../iterable/IterableSDKManager';

type DataFields = Record<string, unknown>;

interface CrmTrackingAdapter {
  track(eventName: string, dataFields: DataFields): Promise<void>;
}

/** Sends events to all CRM tracking providers. One that fails doesn't stop the others. */
export class CrmTrackingOrchestratorImpl {
  private readonly adapters: CrmTrackingAdapter[];

  constructor(adapters: readonly CrmTrackingAdapter[] = []) {
    // Copied, so that adding and removing adapters leaves the caller's array alone.
    this.adapters = [...adapters];
  }

  addAdapter(adapter: CrmTrackingAdapter): void {
    this.adapters.push(adapter);
  }

  removeAdapter(adapter: CrmTrackingAdapter): void {
    // Found by identity, so the same instance has to be passed; if it was added twice, one entry
    // stays.
    const index = this.adapters.indexOf(adapter);
    if (index >= 0) this.adapters.splice(index, 1);
  }

  async track(eventName: string, dataFields: DataFields): Promise<void> {
    const outcomes = await Promise.allSettled(this.adapters.map((adapter) => adapter.track(eventName, dataFields)));
    for (const { status } of outcomes) if (status === 'rejected') console.error('[CRM] Provider track failed');
  }
}

/**
 * Catches its own failures, so the orchestrator sees this adapter as fulfilled even when the SDK
 * call rejects.
 */
export class IterableCrmTrackingAdapter implements CrmTrackingAdapter {
  async track(eventName: string, dataFields: DataFields): Promise<void> {
    try {
      await SharedModulesIterable.trackEvent(eventName, dataFields);
    } catch {
      console.error('[CRM] Iterable adapter track failed');
    }
  }
}
