import { DeviceDimensionsUtils } from '@app/device/DeviceDimensionsUtils';
import { Brand } from '@bridge/brands';
import { useState } from 'react';
import { type ImageProps, type ImageSourcePropType, type ImageURISource, PixelRatio, Platform } from 'react-native';
import Animated, { type AnimatedProps } from 'react-native-reanimated';
import type { ImageProxy } from './ImageProxy';
import { getCloudinaryParams, type Transformation } from './image/getCloudinaryParams';
import { getSource } from './image/getSource';
import { getRoot } from './image/mediaRoots';

const ASPECT_RATIO_SMALL = 16 / 9;
const ASPECT_RATIO_MEDIUM = 1.5;
const ASPECT_RATIO_LARGE = 1.25;

/** Gives a picture without a height one that suits the phone's width. */
const aspectRatio = DeviceDimensionsUtils.getDeviceValue(ASPECT_RATIO_SMALL, ASPECT_RATIO_MEDIUM, ASPECT_RATIO_LARGE);

const getHeight = (width: number | 'auto') => (width === 'auto' ? width : width / aspectRatio);

type ElementProps = Omit<AnimatedProps<ImageProps>, 'source' | 'width' | 'height' | 'alt' | keyof Transformation>;

interface Props extends ElementProps, Omit<Transformation, 'width' | 'height'> {
  /** "auto": its parent decides. */
  width: number | 'auto';
  height?: number;
  source?: ImageSourcePropType;
  /** Ships with the app, and shows when the picture can't be had. */
  fallbackSource?: ImageSourcePropType;
  alt?: string;
  proxy?: ImageProxy;
}

/** A picture in the size and format that the image service made for this screen. */
export const ImageCloudinary = ({ width, height, style, source, fallbackSource, alt, ...rest }: Props) => {
  const address = (source as ImageURISource | undefined)?.uri;
  const [failed, setFailed] = useState<string>();
  const { proxy, quality, fetchFormat, crop, dpr } = rest;
  const transformation = getCloudinaryParams({
    ...rest,
    width,
    quality: quality || 'auto:eco',
    fetchFormat: fetchFormat || 'auto',
    crop: crop || 'limit',
    dpr: dpr || PixelRatio.get().toFixed(1),
  });

  return (
    <Animated.Image
      // React Native's own `alt` would make screen readers stop at every picture, also at one without a text or within
      // a button.
      accessible={Platform.OS === 'android' ? undefined : Boolean(alt)}
      accessibilityRole={alt ? 'image' : undefined}
      accessibilityLabel={alt}
      {...rest}
      source={
        failed !== undefined && failed === address && fallbackSource
          ? fallbackSource
          : getSource(source, getRoot(Brand.tovalo), transformation, fallbackSource, proxy)
      }
      onError={() => setFailed(address)}
      style={[{ width, height: height ?? getHeight(width) }, style]}
    />
  );
};
