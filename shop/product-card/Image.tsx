import fallback from '@assets/recipe/placeholder.webp';
import { createStylesConfig, useVantileStyles } from '@libs/design-system';
import { type ImageStyle, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ImageCloudinary } from '../pictures-and-prices/ImageCloudinary';

const stylesConfig = createStylesConfig({
  frame: { position: 'relative', overflow: 'hidden', width: '100%', maxWidth: '100%' },
  dimmed: { opacity: 'global.opacity.50' },
});

interface Props {
  /** The address of the picture. */
  image?: string | null;
  /** What it shows, unless that is written beside it. */
  name?: string;
  /** Without a width it fills its parent's. */
  size?: { width?: number; height?: number };
  /** Draws the picture at half strength, for a product that is sold out. */
  dimmed?: boolean;
  /** Corners, for the frame and the picture alike. */
  style?: StyleProp<ViewStyle & ImageStyle>;
}

/** The picture of a product, or a placeholder where there is none. */
export const Image = ({ image, name, size: { width, height } = {}, dimmed = false, style }: Props) => {
  const styles = useVantileStyles(stylesConfig);
  const own = StyleSheet.flatten(style);

  return (
    <View style={[styles.frame, { width, height }, own]}>
      <ImageCloudinary
        width={width ?? 'auto'}
        height={height}
        alt={name}
        source={{ uri: image ?? '', width, height }}
        fallbackSource={fallback}
        resizeMode="cover"
        style={[dimmed && styles.dimmed, own]}
      />
    </View>
  );
};
