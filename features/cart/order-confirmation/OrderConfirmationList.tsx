import { Link, Text, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { ImageCloudinary } from '@shop/pictures-and-prices/ImageCloudinary';
import { View } from 'react-native';
import type { OrderConfirmationProduct } from './getOrderConfirmationData';
import { stylesConfig } from './OrderConfirmation.styles';

const IMAGE_HEIGHT = 48;

const OrderConfirmationItem = ({ item }: { item: OrderConfirmationProduct }) => {
  const styles = useVantileStyles(stylesConfig);
  const { title, imageUrl, quantity, additionalInfo, pairings } = item;
  return (
    <View style={styles.item} testID="order-confirmation-item">
      <View style={styles.imageBox}>
        <ImageCloudinary
          source={{ uri: imageUrl }}
          height={IMAGE_HEIGHT}
          width="auto"
          accessible={false}
          style={styles.image}
        />
      </View>
      <View style={styles.quantity}>
        <Text type="body-sm-regular">{quantity}</Text>
      </View>
      <View style={styles.itemTexts}>
        <Text type="body-sm-regular">{title}</Text>
        {additionalInfo && (
          <Text type="body-sm-regular" style={styles.info}>
            {additionalInfo}
          </Text>
        )}
        {pairings.map((pairing) => (
          <Text key={pairing} type="body-sm-regular">{`+ ${pairing}`}</Text>
        ))}
      </View>
    </View>
  );
};

interface Props {
  title: string;
  products: OrderConfirmationProduct[];
  onChange: () => void;
  testID: string;
}

/** The ordered meals, or add-ons, with a link to change them. */
export const OrderConfirmationList = ({ title, products, onChange, testID }: Props) => {
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('order_confirmation');
  const chosen = products.filter(({ quantity }) => quantity > 0);
  if (chosen.length === 0) return null;

  return (
    <View style={styles.section} testID="order-confirmation-list-container">
      <View style={styles.sectionHeader}>
        <Text type="body-md-bold" style={styles.sectionTitle} testID={`${testID}-title`}>
          {title}
        </Text>
        <Link type="body-md-bold" onPress={onChange} accessibilityHint={title} testID={`${testID}-change-button`}>
          {translateRaw('order_confirmation.change_cta')}
        </Link>
      </View>
      <View testID={testID}>
        {chosen.map((item) => (
          <OrderConfirmationItem key={item.id} item={item} />
        ))}
      </View>
    </View>
  );
};
