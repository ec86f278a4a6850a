import { useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { ProductStepper } from '@shop/product-card/selection/ProductStepper';
import { useProductControls } from '@shop/product-card/selection/useProductControls';
import { View } from 'react-native';
import type { EnrichedProductItem } from '../data/EnrichedProductItem';
import { stylesConfig } from './ProductItem.styles';

type Props = Pick<EnrichedProductItem, 'product' | 'selection'>;

/** Changes how many of a product are in the box. Apart from the row, which need not draw again at every save. */
export const ItemStepper = ({ product, selection }: Props) => {
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('features.ProductCard');
  const controls = useProductControls({
    productId: product.id,
    productDetails: product,
    asksAboutSubscription: false,
  });

  return (
    <View style={styles.stepper}>
      <ProductStepper
        quantity={selection?.quantity ?? 0}
        increase={controls.increase}
        decrease={controls.decrease}
        accessibilityLabel={product.product.name}
        incrementAccessibilityLabel={translateRaw('features.ProductCard.stepper.increase-quantity')}
        decrementAccessibilityLabel={translateRaw('features.ProductCard.stepper.decrease-quantity')}
      />
    </View>
  );
};
