/** Below this path the browser build's own server stands in for every website: no real one can be framed. */
export const WEBSITES_PATH = '/websites';

const WEBSITE = /^https:\/\/([\w.-]+\.example)(?=[/?#]|$)/;
const STAND_IN = new RegExp(`^https?://[^/]+${WEBSITES_PATH}/([\\w.-]+\\.example)(?=[/?#]|$)`);

export const toStandIn = (address: string) => address.replace(WEBSITE, `${WEBSITES_PATH}/$1`);
export const fromStandIn = (address: string) => address.replace(STAND_IN, 'https://$1');

/** A page's script can neither see all cookies nor empty the browser's cache, but its server may ask for it. */
export const clearSiteData = async (kind: 'cache' | 'cookies') => {
  const response = await fetch(`${WEBSITES_PATH}/${kind}`, { method: 'DELETE' });
  if (!response.ok) throw new Error(`The browser's ${kind} could not be cleared`);
};
