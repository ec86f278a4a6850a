import type { ImageSourcePropType, ImageURISource } from 'react-native';
import type { ImageProxy } from '../ImageProxy';
import { extractPath } from './extractPath';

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
