import { Button, Text, useFontScale, useVantileStyles } from '@libs/design-system';
import { View } from 'react-native';
import { ImageCloudinary } from '../pictures-and-prices/ImageCloudinary';
import { Gradient } from './Gradient';
import type { MerchBannerItem } from './MerchBanner';
import { BANNER_HEIGHT, stylesConfig } from './MerchBannersCarousel.styles';

interface Props {
  item: MerchBannerItem;
  index: number;
  onPress: (item: MerchBannerItem) => void;
}

/** A picture as wide as the screen; only its button reacts. */
export const MerchBannerPage = ({ item, index, onPress }: Props) => {
  const styles = useVantileStyles(stylesConfig);
  const isLarge = useFontScale() > 1;
  return (
    <View style={styles.banner} testID={`merch-banner-item-${index}`}>
      <ImageCloudinary
        source={item.image}
        width="auto"
        height={BANNER_HEIGHT}
        resizeMode="cover"
        alt={item.title}
        style={styles.image}
        testID={`merch-banner-image-${index}`}
      />
      <Gradient style={[styles.gradient, isLarge && styles.gradient_large]} />
      <View style={styles.overlay}>
        {item.icon}
        <Text type="headline-lg" style={styles.title} testID={`merch-banner-title-${index}`}>
          {item.title}
        </Text>
        <Button
          variant="primary"
          appearance="neutral"
          size="sm"
          onPress={() => onPress(item)}
          testID={`merch-banner-button-${index}`}
        >
          {item.ctaText}
        </Button>
      </View>
    </View>
  );
};
