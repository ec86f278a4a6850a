/*
 * Prepares the configuration for one subscriber, gives it to an adapter and waits until an
 * orchestrator has initialized that adapter. The token callback travels inside the configuration
 * and runs later, whenever the SDK asks, so `isCurrent` is consulted both during the start and
 * long after it.
 */
import { CustomerGoneError } from '@libs/network/common/CustomerGoneError';
import type { FetchFunction } from '@libs/network/rest/types';
import { ITERABLE_SIGNER, renewAuthToken } from './authToken';
import { CrmSystemsOrchestratorImpl } from './CrmSystemsOrchestratorImpl';
import { buildIterableInitConfig } from './iterable/buildIterableInitConfig';
import { IterableCrmSystemAdapter } from './iterable/IterableCrmSystemAdapter';

/**
 * Starts the CRM systems for a subscriber. The vendor's SDK goes on asking for tokens later: it gets none once
 * `isCurrent` says that the customer has gone.
 */
export const defaultCrmOrchestrator = async (
  subscriberId: string,
  fetch: FetchFunction,
  isCurrent: () => boolean = () => true,
): Promise<CrmSystemsOrchestratorImpl> => {
  if (!subscriberId || typeof subscriberId !== 'string') {
    throw new Error('iterableAdapterInstance: spsId is required');
  }
  const stopForNext = () => {
    if (!isCurrent()) throw new CustomerGoneError();
  };
  const provideToken = async () => {
    // Checked before the request, so no token is fetched for a customer who has gone.
    // `hostMessagingSDK` turns the rejection into a null answer.
    stopForNext();
    const answer = await renewAuthToken({ subscriber_id: subscriberId, signer: ITERABLE_SIGNER }, fetch);
    if (!answer) throw new Error('Failed to get auth token');
    return answer.token;
  };

  const config = await buildIterableInitConfig(subscriberId, provideToken, isCurrent);
  // The customer may have gone while the configuration was awaited; going on would give the SDK
  // their user id.
  stopForNext();
  const adapter = new IterableCrmSystemAdapter();
  adapter.setConfig(config);
  const orchestrator = new CrmSystemsOrchestratorImpl([adapter]);
  await orchestrator.initialize();
  return orchestrator;
};
