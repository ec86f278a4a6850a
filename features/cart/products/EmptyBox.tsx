import { emptyBoxAssetsMap, useBrandAsset } from '@libs/brand-assets/brandAssets';
import { Text, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { Image, View } from 'react-native';
import { stylesConfig } from './ProductsList.styles';

/** Shown in place of the meals while the box has none. */
export const EmptyBox = () => {
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('cart');
  return (
    <View style={styles.emptyBox} testID="empty-box">
      <Image
        source={useBrandAsset(emptyBoxAssetsMap)}
        style={styles.emptyBoxImage}
        resizeMode="contain"
        accessibilityLabel={translateRaw('cart.accessibility.empty-box')}
        accessibilityIgnoresInvertColors
        testID="empty-box-image"
      />
      <Text type="headline-sm" testID="empty-box-text">
        {translateRaw('cart.autosave.cart-empty-header')}
      </Text>
    </View>
  );
};
