import { useVantileStyles } from '@libs/design-system';
import type { PropsWithChildren } from 'react';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Header } from './Header';
import { stylesConfig } from './layout.styles';

/** The header stays where it is while the cart loads, and lets the customer out also when that fails. */
export const CartScreen = ({ testID, children }: PropsWithChildren<{ testID: string }>) => {
  const styles = useVantileStyles(stylesConfig);
  return (
    <SafeAreaView edges={['top']} style={styles.screen} testID={testID}>
      <Header />
      {children}
    </SafeAreaView>
  );
};
