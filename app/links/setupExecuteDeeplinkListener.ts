import { SharedModulesEventEmitter, type Subscription } from '@bridge/events';
import { deepLinkQueue } from './deepLinkQueue';

let listener: Subscription | undefined;

/** Follows the links that the host receives while the layer runs. */
export const setupExecuteDeeplinkListener = (): void => {
  listener?.remove();
  listener = SharedModulesEventEmitter.addListener('executeDeeplink', (event) => {
    if (typeof event?.url === 'string') deepLinkQueue.enqueue(event.url);
    else console.error('Malformed executeDeeplink event arrived from Native');
  });
};
