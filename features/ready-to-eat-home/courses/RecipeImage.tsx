import { createStylesConfig, Text, useVantileStyles } from '@libs/design-system';
import { Gradient } from '@shop/merch-banners/Gradient';
import { ImageCloudinary } from '@shop/product-card/ImageCloudinary';
import { type StyleProp, View, type ViewStyle } from 'react-native';

const DARK_GREY = 'rgb(36, 36, 36)';
const OPACITIES = [0, 0.1, 0.2, 0.4, 0.6, 0.8];

const stylesConfig = createStylesConfig({
  frame: { overflow: 'hidden' },
  picture: { width: '100%', height: '100%' },
  shade: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 44 },
  name: {
    position: 'absolute',
    left: 'global.spacing.xs',
    right: 'global.spacing.xs',
    bottom: 'global.spacing.xs',
    color: 'global.color.white',
  },
});

interface Props {
  name?: string;
  imagePath?: string;
  style?: StyleProp<ViewStyle>;
}

/** A dish with its name on it. It stands in a tile that speaks for both. */
export const RecipeImage = ({ name = '', imagePath = '', style }: Props) => {
  const styles = useVantileStyles(stylesConfig);
  return (
    <View style={[styles.frame, style]}>
      <ImageCloudinary width="auto" source={{ uri: imagePath }} style={styles.picture} />
      <Gradient style={styles.shade} color={DARK_GREY} opacities={OPACITIES} />
      {name !== '' && (
        <Text type="body-sm-bold" numberOfLines={1} accessible={false} style={styles.name}>
          {name}
        </Text>
      )}
    </View>
  );
};
