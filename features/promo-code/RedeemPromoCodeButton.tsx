import { Button } from '@libs/design-system';

/** Leads to the form for a promo code. */
export const RedeemPromoCodeButton = ({ onPress }: { onPress?: () => void }) => (
  <Button
    onPress={onPress}
    accessibilityHint="Opens the screen to enter and validate a promo code"
    testID="redeem-promo-code-button"
  >
    Redeem Promo Code
  </Button>
);
