import { BenefitsDrawerScreens } from '@bridge/repositories/nativeNavigation';
import { BannerMessage } from '@libs/design-system';
import { useFormatCurrency } from '@libs/i18n/useFormatCurrency';
import { useT9n } from '@libs/i18n/useT9n';
import { useOpenBenefitsDrawer } from '@shop/benefits/useOpenBenefitsDrawer';
import { useWalletBenefitsForWeek } from '@shop/benefits/useWalletBenefitsForWeek';
import { useDataContext } from '../data/CartDataContext';

interface Props {
  /** How much the customer saves on this order, in cents. */
  savings?: number;
}

/** Opens the host's drawer with the week's benefits. Customers without any don't see it. */
export const WalletPill = ({ savings = 0 }: Props) => {
  const { translateRaw } = useT9n('cart');
  const formatCurrency = useFormatCurrency();
  const { delivery, subscriptionId = '' } = useDataContext();
  const week = delivery?.week ?? '';
  const benefits = useWalletBenefitsForWeek({ subscriptionId, week });
  const { mutate } = useOpenBenefitsDrawer({
    week,
    subscriptionId,
    screenName: BenefitsDrawerScreens.Cart,
  });
  if (benefits.status !== 'success' || benefits.data.length === 0) return null;

  const openDrawer = () => mutate();
  const hasSavings = savings > 0;
  return (
    <BannerMessage
      testID="wallet-pill"
      type="navigational"
      variant="benefits"
      textStyle="body-md-bold"
      linkText={hasSavings ? translateRaw('cart.wallet.entry-point.revamp.savings.cta') : undefined}
      onPress={openDrawer}
      onPressLink={openDrawer}
    >
      {hasSavings
        ? translateRaw('cart.wallet.entry-point.revamp.savings', { discount: formatCurrency(savings) })
        : translateRaw('cart.wallet.entry-point')}
    </BannerMessage>
  );
};
