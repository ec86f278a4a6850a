/*
 * Draws a translated button with a hint for screen readers. What a press does is up to the caller;
 * without onPress it does nothing.
 */
import { Button } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';

/** Leads to the form for a promo code. */
export const RedeemPromoCodeButton = ({ onPress }: { onPress?: () => void }) => {
  const { translateRaw } = useT9n('promo-code');
  return (
    <Button
      onPress={onPress}
      accessibilityHint={translateRaw('promo-code.open.hint')}
      testID="redeem-promo-code-button"
    >
      {translateRaw('promo-code.open')}
    </Button>
  );
};
