import type { Cookie } from '@preeternal/react-native-cookie-manager';

/** Stands in for the device's cookies in tests: by origin and name, as a page would read them. */
export const cookies = new Map<string, Map<string, Cookie>>();

export const cookieManager = {
  set: async (origin: string, cookie: Cookie) => {
    cookies.set(origin, new Map(cookies.get(origin)).set(cookie.name, cookie));
    return true;
  },
  clearAll: async () => {
    cookies.clear();
    return true;
  },
};
