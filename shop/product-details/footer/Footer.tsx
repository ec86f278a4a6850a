import { useVantileStyles } from '@libs/design-system';
import type { ReactElement } from 'react';
import { View, type ViewProps } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SubscriptionFooter } from '../../add-on-subscription/SubscriptionFooter';
import { selectLine } from '../../selection/productInBox';
import { useMealSelection } from '../../selection/useMealSelection';
import { useToastAnchor } from '../../storefront/useToastAnchor';
import { useData } from '../data/DataProvider';
import { AddRow } from './AddRow';
import { stylesConfig } from './Footer.styles';
import { Stepper } from './Stepper';

/** A raised card at the bottom edge, above which toasts float. */
const FooterFrame = ({ onLayout, children }: Pick<ViewProps, 'onLayout' | 'children'>) => {
  const styles = useVantileStyles(stylesConfig);
  const toastAnchor = useToastAnchor();
  const { bottom } = useSafeAreaInsets();

  return (
    <View ref={toastAnchor} onLayout={onLayout} style={styles.frame}>
      <View style={[styles.content, { marginBottom: bottom }]}>{children}</View>
    </View>
  );
};

export interface FooterProps {
  /** In cents, with the add-ons that are ticked. */
  totalPrice: number;
  totalPriceBeforeDiscount: number;
  totalDiscountPercentage: number;
  unit?: string | null;
  isPerServing: boolean;
  selectedCustomization: string;
  selectedPairing: string[];
  /** Shows the price alone, without the number of servings. */
  showTotalPrice: boolean;
  showSubscriptionFooter?: boolean;
  /** Runs first when the add button is pressed. */
  onMainCTAClick?: () => void;
  onLayout?: ViewProps['onLayout'];
  /** In place of everything else while the week is skipped. */
  pausedFooter?: ReactElement;
}

/** Puts the shown product into the week's box, and changes how often it is there. */
export const Footer = ({ showSubscriptionFooter = true, onLayout, pausedFooter, ...choice }: FooterProps) => {
  const { productDetails } = useData();
  const line = useMealSelection((state) => selectLine(state, choice.selectedCustomization));
  if (!productDetails && showSubscriptionFooter) return null;
  if (pausedFooter) return pausedFooter;

  return (
    <FooterFrame onLayout={onLayout}>
      {line?.quantity ? <Stepper {...choice} /> : <AddRow {...choice} />}
      {showSubscriptionFooter && productDetails?.id ? (
        <SubscriptionFooter
          productId={productDetails.id}
          productSku={line?.legacyProductSku ?? ''}
          recipeId={productDetails.product.id}
        />
      ) : null}
    </FooterFrame>
  );
};
