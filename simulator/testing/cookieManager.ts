import type { Cookie, CookieManagerStatic } from '@react-native-cookies/cookies';

/** Stands in for the device's cookies in tests: by origin and name, as a page would read them. */
export const cookies = new Map<string, Map<string, Cookie>>();

export const cookieManager: Pick<CookieManagerStatic, 'clearAll' | 'set'> = {
  set: async (origin, cookie) => {
    cookies.set(origin, new Map(cookies.get(origin)).set(cookie.name, cookie));
    return true;
  },
  clearAll: async () => {
    cookies.clear();
    return true;
  },
};
