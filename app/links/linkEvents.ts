import { DeviceEventEmitter } from 'react-native';

/** The event with which a platform delivers a link to the running app. */
const URL_EVENT = 'url';

/** Hands a link to every mounted root that follows links, as if the operating system had delivered it. */
export const emitLink = (url: string) => DeviceEventEmitter.emit(URL_EVENT, { url });

/** Calls back with each link that comes while the app runs; gives back the end of the subscription. */
export const createEventSubscriber = (listener: (url: string) => void) => {
  const subscription = DeviceEventEmitter.addListener(URL_EVENT, ({ url }: { url: string }) => listener(url));
  return () => subscription.remove();
};
