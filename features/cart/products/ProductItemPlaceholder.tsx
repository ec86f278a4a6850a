import { Icon, useVantileStyles } from '@libs/design-system';
import { DATE_FORMATS, useFormatDate } from '@libs/i18n/useFormatDate';
import { useT9n } from '@libs/i18n/useT9n';
import { useMealSelectionInfo } from '@shop/selection/useMealSelectionInfo';
import { View } from 'react-native';
import { useDataContext } from '../data/CartDataContext';
import { ActionRow } from './ActionRow';
import { stylesConfig } from './ProductsList.styles';

interface Props {
  isCartEmpty: boolean;
  onPress: () => void;
}

/** Asks for the meals that are still missing for the smallest box. */
export const ProductItemPlaceholder = ({ isCartEmpty, onPress }: Props) => {
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('cart');
  const formatDate = useFormatDate();
  const { delivery } = useDataContext();
  const info = useMealSelectionInfo();
  if (!info?.isBelowMinimum) return null;

  const numberOfMeals = info.mealsNeededToReachMinimum;
  const getText = () => {
    if (isCartEmpty) {
      // The text names the last day on which the week can be skipped, which is the cut-off.
      const date = formatDate(delivery?.dates.cutOffDate, DATE_FORMATS.SHORT);
      return translateRaw('cart.autosave.cart-fill-with-meals', { numberOfMeals, date });
    }
    return numberOfMeals > 1
      ? translateRaw('cart.autosave.cart-add-missing-courses-plural', { numberOfMeals })
      : translateRaw('cart.autosave.cart-add-missing-courses-singular', { numberOfMeals });
  };

  return (
    <ActionRow
      testID="product-item-placeholder-button"
      text={getText()}
      icon={
        <View style={styles.placeholderIcon}>
          <Icon icon="PlusOutline24" accessible={false} />
        </View>
      }
      onPress={onPress}
    />
  );
};
