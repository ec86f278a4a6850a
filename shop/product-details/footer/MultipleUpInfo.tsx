import { Text, useVantileStyles } from '@libs/design-system';
import { useFormatCurrency } from '@libs/i18n/useFormatCurrency';
import { useT9n } from '@libs/i18n/useT9n';
import { View } from 'react-native';
import { stylesConfig } from './Footer.styles';

interface Props {
  quantity: number;
  numberOfServings: number;
  /** In cents. */
  price: number;
  unit?: string | null;
  isPerServing: boolean;
  isAddon: boolean;
  showTotalPrice: boolean;
}

export const MultipleUpInfo = ({ inYourBox, ...props }: Props & { inYourBox: string }) => {
  const styles = useVantileStyles(stylesConfig);

  return (
    <View testID="multiple-up-info" style={styles.quantity}>
      <Text type="body-sm-bold" style={styles.quantityText}>
        {inYourBox}
      </Text>
      <MultipleUpPriceText {...props} />
    </View>
  );
};

/** With non-breaking blanks, so that no bracket gets a line of its own on a narrow phone. */
const inBrackets = (text: string) => `(\u00A0${text}\u00A0)`;

/** The number of servings and the price. An add-on has no servings, a product without a surcharge no price. */
const MultipleUpPriceText = ({
  quantity,
  numberOfServings,
  price,
  unit,
  isPerServing,
  isAddon,
  showTotalPrice,
}: Props) => {
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('recipe-detail');
  const formatCurrency = useFormatCurrency();
  const amount = price > 0 ? formatCurrency(price) : '';

  const getText = () => {
    if (isAddon) return amount && unit ? `${amount} ${unit}` : amount;
    if (showTotalPrice) return amount;
    const servings = `${numberOfServings * quantity} ${translateRaw('recipe-detail.multiple-up.servings')}`;
    if (amount && !isPerServing) return inBrackets(`${servings} + ${amount}`);
    const perServing = amount && `  ${translateRaw('recipe-detail.price-per-serving', { price: amount })}`;
    return inBrackets(`${servings}${perServing}`);
  };

  const text = getText();
  if (!text) return null;
  return (
    <Text type="body-sm-regular" style={styles.quantityText}>
      {text}
    </Text>
  );
};
