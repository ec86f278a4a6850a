import { BenefitsDrawerScreens } from '@bridge/repositories/nativeNavigation';
import { BannerMessage } from '@libs/design-system';
import { useFormatCurrency } from '@libs/i18n/useFormatCurrency';
import { useT9n } from '@libs/i18n/useT9n';
import { useOpenBenefitsDrawer } from '@shop/benefits/useOpenBenefitsDrawer';
import { useWalletBenefitsForWeek } from '@shop/benefits/useWalletBenefitsForWeek';
import { useDataContext } from '../data/CartDataContext';

interface Props {
  /** What the order is cheaper by, in cents. */
  savings?: number;
}

/** Leads a customer who has benefits this week to the host's drawer with them. */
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
