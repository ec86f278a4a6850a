/*
 * Shows the promotion attached to the current product, which it reads from the surrounding
 * DataProvider. Without a product or a promotion it renders nothing. The title is the one part
 * rendered unconditionally; picture, description and additional information appear only if they
 * are filled.
 */
import { openLink } from '@app/links/openLink';
import { createStylesConfig, Link, Text, useVantileStyles } from '@libs/design-system';
import { ImageCloudinary } from '@shop/pictures-and-prices/ImageCloudinary';
import { useData } from '@shop/product-details/data/DataProvider';
import { View } from 'react-native';

const stylesConfig = createStylesConfig({
  section: {
    gap: 'global.spacing.sm1',
    padding: 'global.spacing.sm2',
    borderRadius: 'global.borderRadius.xl',
    backgroundColor: 'alias.color.elevation.background.level1.default',
  },
});

export const Promotion = () => {
  const styles = useVantileStyles(stylesConfig);
  const promotion = useData().productDetails?.product.promotion;
  if (!promotion) return null;

  // A null 'alt' is turned into undefined for the image component.
  const { title, description, image, alt, additionalInformation } = promotion;
  return (
    <View style={styles.section}>
      <Text type="headline-md" testID="promotions-title">
        {title}
      </Text>
      {image ? (
        <ImageCloudinary source={{ uri: image }} width={200} height={150} resizeMode="contain" alt={alt ?? undefined} />
      ) : null}
      {description ? <Text testID="promotion-block">{description}</Text> : null}
      {additionalInformation && <AdditionalInformation {...additionalInformation} />}
    </View>
  );
};

/**
 * The text can be pressed only if there is a link; a missing, null or empty one leaves plain text.
 */
const AdditionalInformation = ({ text, link }: { text: string; link?: string | null }) =>
  link ? <Link onPress={() => openLink(link)}>{text}</Link> : <Text>{text}</Text>;
