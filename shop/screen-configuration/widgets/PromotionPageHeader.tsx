import { Text, useVantileStyles } from '@libs/design-system';
import { useWindowDimensions, View } from 'react-native';
import { ImageCloudinary } from '../../pictures-and-prices/ImageCloudinary';
import { ImageProxy } from '../../pictures-and-prices/ImageProxy';
import { ExpandableText } from './ExpandableText';
import { FloatingBackButton } from './FloatingBackButton';
import { stylesConfig } from './PromotionPageHeader.styles';

const HERO_SHARE = 0.2;

interface Props {
  title: string;
  heroImage: string;
  description: string;
}

/** The top of a promotion page. */
export const PromotionPageHeader = ({ title, heroImage, description }: Props) => {
  const styles = useVantileStyles(stylesConfig);
  const { height } = useWindowDimensions();

  return (
    <View testID="promotion-page-header">
      <ImageCloudinary
        source={{ uri: heroImage }}
        width="auto"
        height={height * HERO_SHARE}
        alt={title}
        proxy={ImageProxy.website}
        style={styles.hero}
      />
      <FloatingBackButton />
      <View style={styles.panel}>
        <Text type="headline-xl" style={styles.title}>
          {title}
        </Text>
        {!!description && <ExpandableText text={description} />}
      </View>
    </View>
  );
};
