import { useVantileStyles } from '@libs/design-system';
import type { PropsWithChildren } from 'react';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Header } from './Header';
import { stylesConfig } from './layout.styles';

/** The header lets the customer out also when the cart could not be loaded. */
export const CartScreen = ({ testID, children }: PropsWithChildren<{ testID: string }>) => {
  const styles = useVantileStyles(stylesConfig);
  return (
    <SafeAreaView edges={['top']} style={styles.screen} testID={testID}>
      <Header />
      {children}
    </SafeAreaView>
  );
};
