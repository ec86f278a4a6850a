/*
 * Shows a product's name, cut off after two lines, above its amount, such as "150 g".
 */
import { Text } from '@libs/design-system';
import { View } from 'react-native';

interface Props {
  name: string;
  /**
   * Zero counts as no amount. The explicit null below matters, because a bare 0 rendered outside a
   * Text makes React Native fail.
   */
  amount?: number | null;
  unit?: string | null;
}

export const ProductInfo = ({ name, amount, unit }: Props) => (
  <View>
    <Text type="headline-sm" accessibilityRole="text" numberOfLines={2}>
      {name}
    </Text>
    {amount && unit ? <Text type="body-xs-regular">{`${amount} ${unit}`}</Text> : null}
  </View>
);
