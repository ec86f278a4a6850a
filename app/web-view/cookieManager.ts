import type CookieManager from '@preeternal/react-native-cookie-manager';
import { Platform } from 'react-native';

/** iOS keeps the cookies of web pages apart from those of the app's own requests. */
export const USE_WEBKIT = Platform.OS === 'ios';

// Loaded with the first page: a start needs no cookies.
const getManager = (): typeof CookieManager => require('@preeternal/react-native-cookie-manager').default;

const getStore = (useWebkit: boolean) => ({ iosCookieStore: useWebkit ? 'webKit' : 'foundation' }) as const;

/** Fulfilled once the store has the cookie. A record is written as JSON. */
export const setCookie = async (origin: string, name: string, value: string | object, useWebkit: boolean) => {
  const text = typeof value === 'string' ? value : JSON.stringify(value);
  const cookie = { name, value: encodeURIComponent(text), path: '/', secure: origin.startsWith('https:') };
  const isSet = await getManager().set(origin, cookie, getStore(useWebkit));
  if (!isSet) throw new Error('The cookie store rejected the cookie');
};

/**
 * Empties the store. On iOS a web view copies its cookies to those of the app's own requests, and the next web view
 * copies them back: the sign-in would return unless both are emptied, the pages' own first.
 */
export const clearAllCookies = async (useWebkit: boolean) => {
  await getManager().clearAll(getStore(useWebkit));
  if (useWebkit) await getManager().clearAll(getStore(false));
};
