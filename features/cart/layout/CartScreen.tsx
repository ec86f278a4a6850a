import { ScreenState } from '@app/screen-state/ScreenState';
import { createStylesConfig, useVantileStyles } from '@libs/design-system';
import { ProductListingError } from '@shop/product-listing/ProductListingError';
import type { PropsWithChildren } from 'react';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Header } from './Header';

const stylesConfig = createStylesConfig({
  screen: { flex: 1, backgroundColor: 'alias.color.elevation.base' },
});

/** The cart's header with its close button, above whatever the cart shows. */
export const CartScreen = ({ testID, children }: PropsWithChildren<{ testID: string }>) => {
  const styles = useVantileStyles(stylesConfig);
  return (
    <SafeAreaView edges={['top']} style={styles.screen} testID={testID}>
      <Header />
      {children}
    </SafeAreaView>
  );
};

export const LoadingLayout = () => {
  const styles = useVantileStyles(stylesConfig);
  return <ScreenState isLoading style={styles.screen} testID="cart-loading-layout" />;
};

interface ErrorLayoutProps {
  error?: Error;
  onRetry: () => unknown;
}

export const ErrorLayout = ({ error, onRetry }: ErrorLayoutProps) => (
  <CartScreen testID="cart-error-layout">
    <ProductListingError message={error?.message} onRetry={onRetry} />
  </CartScreen>
);
