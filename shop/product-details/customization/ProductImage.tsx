/*
 * Draws a product picture at a fixed height in a frame that the caller styles and that screen
 * readers skip, with a placeholder as fallback.
 */
import placeholder from '@assets/recipe/placeholder.webp';
import type { StyleProp, ViewStyle } from 'react-native';
import { View } from 'react-native';
import { ImageCloudinary } from '../../pictures-and-prices/ImageCloudinary';
import { ImageProxy } from '../../pictures-and-prices/ImageProxy';
import { IMAGE_WIDTH } from './cards.styles';

interface Props {
  /**
   * Null is turned into undefined below, since the uri of an image source may be missing but not
   * null.
   */
  image?: string | null;
  /** The style of the frame, which crops the picture. */
  style?: StyleProp<ViewStyle>;
}

export const ProductImage = ({ image, style }: Props) => (
  <View aria-hidden style={style}>
    <ImageCloudinary
      source={{ uri: image ?? undefined }}
      width="auto"
      height={IMAGE_WIDTH}
      resizeMode="cover"
      proxy={ImageProxy.cloudfront}
      fallbackSource={placeholder}
    />
  </View>
);
