import { useVantileStyles } from '@libs/design-system';
import { View } from 'react-native';
import { ProductCard } from '../product-card/ProductCard';
import { stylesConfig } from './ProductListItem.styles';
import { useProductCardSizeVariants } from './useProductCardSizeVariants';

const placeholders = ['loading-1', 'loading-2', 'loading-3', 'loading-4', 'loading-5'];

/** Stands for a listing until its products are there. */
export const ProductListingLoading = () => {
  const styles = useVantileStyles(stylesConfig);
  const size = useProductCardSizeVariants();
  return (
    <View testID="product-listing-loading">
      {placeholders.map((key) => (
        <View key={key} style={styles[size]}>
          <ProductCard data={{ variant: 'LOADING', size }} />
        </View>
      ))}
    </View>
  );
};
