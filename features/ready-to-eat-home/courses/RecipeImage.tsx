import shade from '@assets/recipe/shade.webp';
import { createStylesConfig, Text, useFontScale, useVantileStyles } from '@libs/design-system';
import { ImageCloudinary } from '@shop/pictures-and-prices/ImageCloudinary';
import { Image, type StyleProp, View, type ViewStyle } from 'react-native';

const stylesConfig = createStylesConfig({
  frame: { overflow: 'hidden' },
  picture: { width: '100%', height: '100%' },
  shade: { position: 'absolute', left: 0, bottom: 0, width: '100%', height: 44 },
  band: { position: 'absolute', left: 0, right: 0, bottom: 0, padding: 'global.spacing.xs' },
  band_large: { backgroundColor: 'rgba(36, 36, 36, 0.7)' },
  name: { color: 'global.color.white' },
});

interface Props {
  name?: string;
  imagePath?: string;
  style?: StyleProp<ViewStyle>;
}

/** A dish with its name on it. Screen readers hear the name from the tile around it. */
export const RecipeImage = ({ name = '', imagePath = '', style }: Props) => {
  const styles = useVantileStyles(stylesConfig);
  // A large name takes several lines, for which the shade is too low: it gets a dark background of its own.
  const isLarge = useFontScale() > 1;
  return (
    <View style={[styles.frame, style]}>
      <ImageCloudinary width="auto" source={{ uri: imagePath }} style={styles.picture} />
      {!isLarge && <Image source={shade} resizeMode="stretch" fadeDuration={0} style={styles.shade} aria-hidden />}
      {name !== '' && (
        <View style={[styles.band, isLarge && styles.band_large]}>
          <Text type="body-sm-bold" numberOfLines={isLarge ? 3 : 1} accessible={false} style={styles.name}>
            {name}
          </Text>
        </View>
      )}
    </View>
  );
};
