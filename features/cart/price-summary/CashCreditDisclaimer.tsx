import { Text, useVantileStyles } from '@libs/design-system';
import { useFormatCurrency } from '@libs/i18n/useFormatCurrency';
import { useT9n } from '@libs/i18n/useT9n';
import { View } from 'react-native';
import { stylesConfig } from './PriceSummary.styles';
import type { PriceRow } from './rows/PriceRow';

interface Props {
  total: PriceRow;
  isFutureWeek: boolean;
  /** In cents. */
  creditsBalance: number;
}

/** Says how much cash credit is left after this order, or for the next one. */
export const CashCreditDisclaimer = ({ total, isFutureWeek, creditsBalance }: Props) => {
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('cart');
  const formatCurrency = useFormatCurrency();
  if (!Number.isFinite(creditsBalance) || creditsBalance <= 0) return null;

  const left = Math.max(0, creditsBalance - total.price);
  return (
    <View style={styles.disclaimer} testID="credit-disclaimer-container">
      <Text type="body-sm-regular">
        {isFutureWeek
          ? translateRaw('cart.top-ups.orderSummary.futureWeek.disclaimerText', {
              balance: formatCurrency(creditsBalance),
            })
          : translateRaw('cart.top-ups.orderSummary.editableWeek.disclaimerText', { balance: formatCurrency(left) })}
      </Text>
    </View>
  );
};
