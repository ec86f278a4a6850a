import { Icon, Text, useVantileStyles } from '@libs/design-system';
import { TracingProvider } from '@libs/observability/TracingProvider';
import { Pressable, View } from 'react-native';
import { StoreStackRoutes } from '../../navigation/storeStackRoutes';
import { useStoreNavigation } from '../../navigation/useStoreNavigation';
import { ImageCloudinary } from '../../pictures-and-prices/ImageCloudinary';
import { readText, type ScreenWidget } from '../screenConfiguration';
import { stylesConfig } from './MerchandisingWidget.styles';

const WIDGET_SOURCE = 'merchandising-widget';
const IMAGE_HEIGHT = 200;
/** On a narrow phone, larger letters would break within a word. */
const LARGEST_TITLE = 1.5;

interface Props {
  widget: ScreenWidget;
  planId: string;
  /** The week of the delivery. */
  deliveryId: string;
}

/** A banner that opens a promotion page. */
export const MerchandisingWidget = ({ widget: { content }, planId, deliveryId }: Props) => {
  const styles = useVantileStyles(stylesConfig);
  const navigation = useStoreNavigation();
  const title = readText(content.title);

  const openPromotion = () =>
    navigation.navigate(StoreStackRoutes.Promotion, {
      planId,
      deliveryId,
      widgetSource: WIDGET_SOURCE,
      categorySlug: readText(content.categorySlug),
    });

  return (
    <TracingProvider
      moduleType="component"
      moduleName="MerchandisingWidget"
      squad="delivery-satisfaction"
      attributes={{ scope: 'widgets', planId, week: deliveryId }}
    >
      <Pressable accessibilityRole="button" onPress={openPromotion} style={styles.card} testID="merchandising-widget">
        <ImageCloudinary
          source={{ uri: readText(content.imageUrl) }}
          width="auto"
          height={IMAGE_HEIGHT}
          style={styles.image}
        />
        <View style={styles.band}>
          <Text
            type="headline-lg"
            maxFontSizeMultiplier={LARGEST_TITLE}
            accessible={false}
            accessibilityRole="text"
            style={styles.title}
          >
            {title}
          </Text>
          <View style={styles.row}>
            <Text type="body-md-regular" accessible={false} style={styles.subtitle}>
              {readText(content.subtitle)}
            </Text>
            <View style={styles.arrow}>
              <Icon icon="ArrowRightOutline24" color="global.color.gray.800" />
            </View>
          </View>
        </View>
      </Pressable>
    </TracingProvider>
  );
};
