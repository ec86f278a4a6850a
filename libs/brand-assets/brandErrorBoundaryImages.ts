import korvaneCrash from '@assets/crash/korvane.webp';
import type { Brand } from '@bridge/brands';
import type { ImageSourcePropType } from 'react-native';

/** The pictures of the crash screen, by brand. */
export const brandErrorBoundaryImages = {
  korvane: [korvaneCrash],
} satisfies Partial<Record<Brand, ImageSourcePropType[]>>;
