import { clearSiteData, toStandIn } from './standInWebsites';

export const USE_WEBKIT = false;

/** The websites share one host in the browser, so each has its cookies below its own path. */
export const setCookie = async (origin: string, name: string, value: string | object) => {
  const text = typeof value === 'string' ? value : JSON.stringify(value);
  const path = toStandIn(origin);
  // biome-ignore lint/suspicious/noDocumentCookie: the Cookie Store API is missing in some browsers
  document.cookie = `${name}=${encodeURIComponent(text)}; path=${path === origin ? '/' : path}; secure; samesite=lax`;
};

export const clearAllCookies = () => clearSiteData('cookies');
