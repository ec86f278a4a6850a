import { SharedModulesEventEmitter, type Subscription, tellHost } from '../events';
import { maskSecrets } from '../maskSecrets';
import { queryClient } from '../queryClient';
import { followPushedAuth, rememberCustomer } from './customerChange';
import { APP_CONFIG_QUERY_KEY, AUTH_QUERY_KEY, PLAN_QUERY_KEY, repositoryQueryKey } from './keys';
import { followPushedConfig } from './marketChange';
import { followPushedPlan } from './planChange';
import { parseRecord, parseSetRepositoryPayload, QueryEvents } from './protocol';

let cacheListener: Subscription | undefined;
let isSetUp = false;

/** Keeps every record that the host pushes, and tells the host that the layer listens from now on. */
export const setupListeners = async (): Promise<void> => {
  console.debug(
    isSetUp
      ? '[QueryListener] Listeners already set up, re-initializing for hot reload'
      : '[QueryListener] Setting up listeners for the first time',
  );
  if (cacheListener) {
    cacheListener.remove();
    console.debug('[QueryListener] Removed existing setRepository listener');
  }
  cacheListener = SharedModulesEventEmitter.addListener('setRepository', keepRepository);
  tellHost(QueryEvents.startListening);
  console.debug('[QueryListener] Set up setRepository listener and sent startListening event');
  isSetUp = true;
};

const keepRepository = (event: unknown) => {
  const payload = parseSetRepositoryPayload(event);
  if (!payload) {
    console.error(`Malformed setRepository event arrived from Native:\n${JSON.stringify(maskSecrets(event))}`);
    return;
  }
  const { repository } = payload;
  let record: object;
  try {
    record = parseRecord(payload);
    if (repository === AUTH_QUERY_KEY) record = rememberCustomer(record);
  } catch (error) {
    console.error(`[QueryListener] Ignored the record pushed for ${repository}:`, error);
    return;
  }
  console.debug('[QueryListener] Received setRepository event', repository);
  const before = queryClient.getQueryData<object>(repositoryQueryKey(repository));
  queryClient.setQueryData(repositoryQueryKey(repository), record);
  if (repository === AUTH_QUERY_KEY) followPushedAuth(record);
  if (repository === APP_CONFIG_QUERY_KEY) followPushedConfig(record, before);
  if (repository === PLAN_QUERY_KEY) followPushedPlan(record);
};
