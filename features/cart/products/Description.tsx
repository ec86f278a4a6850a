import { Icon, Text, useVantileStyles } from '@libs/design-system';
import { Price } from '@shop/pictures-and-prices/Price';
import { View } from 'react-native';
import type { ProductDescription } from './getProductDescriptions';
import { stylesConfig } from './ProductItem.styles';

interface Props extends ProductDescription {
  isAddon: boolean;
}

export const Description = ({ icon, text, price = 0, subRows = [], isAddon }: Props) => {
  const styles = useVantileStyles(stylesConfig);
  return (
    <View style={styles.description}>
      <View style={styles.lines}>
        <View style={styles.line}>
          {icon && <Icon icon={icon} color="global.color.gray.600" accessible={false} testID="description-icon" />}
          <Text style={styles.lineText}>{text}</Text>
        </View>
        {subRows.map((row) => (
          <View key={row} style={styles.subRow}>
            <Text accessible={false}>•</Text>
            <Text style={styles.lineText}>{row}</Text>
          </View>
        ))}
      </View>
      {!isAddon && price !== 0 && (
        <Price
          price={price}
          shouldShowPlus={false}
          size="md"
          weight="regular"
          color="light"
          testID="description-price"
        />
      )}
    </View>
  );
};
