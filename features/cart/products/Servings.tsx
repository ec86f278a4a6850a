import { Icon, speakForChildren, Text, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { View } from 'react-native';
import { stylesConfig } from './ProductItem.styles';

interface Props {
  servings: number;
}

/** How many servings the chosen quantity of a meal has. */
export const Servings = ({ servings }: Props) => {
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('cart');
  const text = `${servings} ${translateRaw('cart.product-item.servings.short')}`;
  return (
    <View style={styles.servings} testID="product-item-servings" {...speakForChildren(text)}>
      <Icon icon="ProfileOutline24" color="global.color.gray.600" accessible={false} style={styles.servingsIcon} />
      <Text type="body-sm-regular" style={styles.servingsText} accessible={false}>
        {text}
      </Text>
    </View>
  );
};
