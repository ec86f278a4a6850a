import type { ImageSourcePropType, ImageURISource } from 'react-native';
import { ImageProxy } from '../ImageProxy';
import { websiteHosts } from './mediaRoots';

const placeRelative = (path: string, proxy: ImageProxy) => {
  const absolute = path.startsWith('/') ? path : `/${path}`;
  return proxy === ImageProxy.website ? absolute : `/tovalo_s3${absolute}`;
};

/** Everything after the first pieces of an address, counted as its slashes separate them. */
const dropPieces = (address: string, count: number) => address.split('/').slice(count).join('/');

/** Where the image service finds the picture of an address, below a media root. */
export const extractPath = (address: string, proxy = ImageProxy.cloudfront): string => {
  const url = address.startsWith('//') ? `https://${address.slice(2)}` : address;
  if (!/^http./.test(url)) return placeRelative(url, proxy);
  try {
    const { hostname, pathname } = new URL(url);
    // The first part of the path is a size there, not a folder.
    if (hostname.includes('cloudfront')) return `/tovalo_s3/${dropPieces(url, 4)}`;
    if (websiteHosts.some((host) => hostname.includes(host))) return `/tovalo_website/${dropPieces(url, 3)}`;
    return pathname;
  } catch (error) {
    console.error('[ImageCloudinary] Not an address:', error);
    return url;
  }
};

/** The picture as the image service delivers it. A picture that ships with the app has no address and stays itself. */
export const getSource = (
  source: ImageSourcePropType | undefined,
  root: string,
  transformation: string,
  fallbackSource?: ImageSourcePropType,
  proxy?: ImageProxy,
): ImageSourcePropType | undefined => {
  const address = typeof source === 'object' && (source as ImageURISource | null)?.uri;
  if (!address) return fallbackSource ?? source;
  return { uri: `${root}/${transformation}${extractPath(address, proxy)}` };
};
