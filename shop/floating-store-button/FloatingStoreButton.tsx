import { Button, useVantileStyles } from '@libs/design-system';
import { View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useToastAnchor } from '../storefront/useToastAnchor';
import { CartButton } from './CartButton';
import { stylesConfig } from './FloatingStoreButton.styles';
import {
  type FloatingStoreButtonScreen,
  useFloatingStoreButtonConfiguration,
} from './useFloatingStoreButtonConfiguration';
import { useFloatingStoreButtonData } from './useFloatingStoreButtonData';

export interface FloatingStoreButtonProps {
  screen: FloatingStoreButtonScreen;
  /** The screen's week, where no store has been opened yet: a host may open the cart first. */
  weekId?: string;
}

/** The store's call to action: leads on from screen to screen until the week's box is done, or brings a skipped week back. */
export const FloatingStoreButton = ({ screen, weekId }: FloatingStoreButtonProps) => {
  const styles = useVantileStyles(stylesConfig);
  const toastAnchor = useToastAnchor();
  const { showCartCTA, showOnlyCartCTA, ctaVariant, isFloating } = useFloatingStoreButtonConfiguration(screen);
  const data = useFloatingStoreButtonData(screen, weekId);
  const { ctaText, totalItemsInCart, isSkippedWeek, isExecutingPrimaryCTAOnPress } = data;
  const hasOnlyCartButton = showOnlyCartCTA && !isSkippedWeek;

  return (
    <SafeAreaView
      ref={toastAnchor}
      edges={['bottom']}
      mode={isFloating ? 'margin' : 'padding'}
      style={[styles.container, isFloating ? styles.container_floating : styles.container_docked]}
    >
      {showCartCTA && !isSkippedWeek && (
        <CartButton
          count={totalItemsInCart}
          text={hasOnlyCartButton ? ctaText : undefined}
          onPress={data.handleCartPress}
        />
      )}
      {!hasOnlyCartButton && (
        <View style={styles.primary}>
          <Button
            testID="primary-cta"
            fullWidth
            variant={isSkippedWeek ? 'primary' : ctaVariant}
            appearance={isSkippedWeek ? 'negative' : 'brand'}
            disabled={data.isCTADisabled || isExecutingPrimaryCTAOnPress}
            loading={isExecutingPrimaryCTAOnPress}
            onPress={data.handlePrimaryCTAPress}
          >
            {ctaText}
          </Button>
        </View>
      )}
    </SafeAreaView>
  );
};
