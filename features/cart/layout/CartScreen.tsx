import { useVantileStyles } from '@libs/design-system';
import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { CartFeedbackBar } from '../delivery/CartFeedbackBar';
import { Header } from './Header';
import { stylesConfig } from './layout.styles';

/** The header stays where it is while the cart loads, and lets the customer out also when that fails. */
export const CartScreen = ({ testID, children }: PropsWithChildren<{ testID: string }>) => {
  const styles = useVantileStyles(stylesConfig);
  return (
    <SafeAreaView edges={['top']} style={styles.screen} testID={testID}>
      <Header />
      <View style={styles.body}>
        {children}
        {/* Over the products: they would move under the customer's finger as it comes and goes. */}
        <View accessibilityLiveRegion="polite" pointerEvents="box-none" style={styles.feedback}>
          <CartFeedbackBar />
        </View>
      </View>
    </SafeAreaView>
  );
};
