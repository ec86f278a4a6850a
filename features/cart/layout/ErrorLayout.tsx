import { useVantileStyles } from '@libs/design-system';
import { ProductListingError } from '@shop/product-listing/ProductListingError';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Header } from './Header';
import { stylesConfig } from './layout.styles';

interface Props {
  error?: Error;
  onRetry: () => unknown;
}

/** Stands in place of a cart that can't be shown, and still lets the customer out. */
export const ErrorLayout = ({ error, onRetry }: Props) => {
  const styles = useVantileStyles(stylesConfig);
  return (
    <SafeAreaView edges={['top']} style={styles.screen} testID="cart-error-layout">
      <Header />
      <ProductListingError message={error?.message} onRetry={onRetry} />
    </SafeAreaView>
  );
};
