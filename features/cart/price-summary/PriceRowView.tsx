import { speakForChildren, Text, type TextType, useFontScale, useVantileStyles } from '@libs/design-system';
import { useFormatCurrency } from '@libs/i18n/useFormatCurrency';
import { useT9n } from '@libs/i18n/useT9n';
import { View } from 'react-native';
import { stylesConfig } from './PriceSummary.styles';
import type { PriceRow, PriceType } from './rows/PriceRow';
import { useDescriptionText } from './useDescriptionText';

interface Props {
  row: PriceRow;
  isTotal?: boolean;
  /** Whether rows with the cash credit follow the total, which is then written smaller. */
  isCashCreditVisible?: boolean;
}

const getTextType = (type: PriceType | undefined, isCashCreditVisible: boolean): TextType => {
  if (type === 'amountDue' || (type === 'total' && !isCashCreditVisible)) return 'body-lg-bold';
  return type === 'total' || type === 'cashCredit' ? 'body-md-bold' : 'body-md-regular';
};

const isPriceColorRed = (price: number, type?: PriceType): boolean =>
  type === 'discount' || type === 'cashCredit' || (type === 'shipping' && price <= 0);

export const PriceRowView = ({ row, isTotal = false, isCashCreditVisible = false }: Props) => {
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('cart');
  const formatCurrency = useFormatCurrency();
  const isTextLarge = useFontScale() > 1;
  const getDescriptionText = useDescriptionText();
  const { type, price, basePrice, descriptions } = row;

  const textType = getTextType(type, isCashCreditVisible);
  const label = getDescriptionText(descriptions);
  const amount = formatCurrency(price);
  const getPriceText = () => {
    if (type === 'discount' || type === 'cashCredit') return `-${amount}`;
    return type === 'shipping' && price <= 0 ? translateRaw('cart.eos.total.shipping-free') : amount;
  };
  const priceText = getPriceText();
  const baseAmount = (type === 'shipping' || type === 'total') && basePrice ? formatCurrency(basePrice) : amount;

  return (
    <View
      testID={`price-row-${type}`}
      style={[
        styles.row,
        isTextLarge && styles.row_largeText,
        (isTotal || type === 'cashCredit' || type === 'amountDue') && styles.row_apart,
      ]}
      {...speakForChildren(`${label}: ${priceText}`)}
    >
      <Text type={textType} style={styles.label} accessible={false} testID="text">
        {label}
      </Text>
      <View style={styles.amounts}>
        {baseAmount !== amount && (
          <Text type={textType} decoration="strikethrough" accessible={false} testID="discounted-price">
            {baseAmount}
          </Text>
        )}
        <Text type={textType} style={isPriceColorRed(price, type) && styles.reduced} accessible={false} testID="price">
          {priceText}
        </Text>
      </View>
    </View>
  );
};
