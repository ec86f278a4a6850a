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

/** On a narrow phone, none of them stands in a line of its own. */
const inBrackets = (text: string) => `(\u00A0${text}\u00A0)`;

/** For how many people it is and what that costs, as far as the product has such figures. */
export const MultipleUpPriceText = ({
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
