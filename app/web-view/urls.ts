/** The parsed address, or nothing when it is none. */
export const parseUrl = (address: string | null | undefined): URL | undefined => {
  if (!address) return undefined;
  try {
    return new URL(address);
  } catch {
    return undefined;
  }
};

/** The scheme and host name of a page: what its cookies belong to, whatever its port and path. */
export const getBaseUrl = (address: string): string | undefined => {
  const url = parseUrl(address);
  if (!url) {
    console.error('Error getting base url');
    return undefined;
  }
  return `${url.protocol}//${url.hostname}`;
};
