import { Text, useVantileStyles } from '@libs/design-system';
import { ImageCloudinary } from '@shop/pictures-and-prices/ImageCloudinary';
import { View } from 'react-native';
import type { OrderConfirmationProduct } from './getOrderConfirmationData';
import { stylesConfig } from './OrderConfirmation.styles';

const IMAGE_HEIGHT = 48;

interface Props {
  item: OrderConfirmationProduct;
}

export const OrderConfirmationItem = ({ item }: Props) => {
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
