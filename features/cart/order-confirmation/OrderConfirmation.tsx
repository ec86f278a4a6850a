import { ScreenState } from '@app/screen-state/ScreenState';
import { Button, Icon, Link, Spinner, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { ProvisionalScreen } from '@shop/navigation/ProvisionalScreen';
import { ScrollView, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import type { OrderConfirmationProduct } from './getOrderConfirmationData';
import { stylesConfig } from './OrderConfirmation.styles';
import { OrderConfirmationHeader } from './OrderConfirmationHeader';
import { OrderConfirmationList } from './OrderConfirmationList';
import { useOrderConfirmationData } from './useOrderConfirmationData';

interface Props {
  weekId: string;
  onClose: () => void;
  onChangeMeals: () => void;
  onChangeAddons: () => void;
}

const countAll = (products: OrderConfirmationProduct[]) =>
  products.reduce((count, { quantity }) => count + quantity, 0);

const OrderConfirmationError = ({ onTryAgain }: { onTryAgain: () => void }) => {
  const { translateRaw } = useT9n('order-confirmation');
  return (
    <ScreenState
      testID="order-confirmation-error"
      above={<Icon icon="CircleExclamationMarkOutline48" testID="error-message-icon" />}
      title={translateRaw('order-confirmation.error.title')}
    >
      <Link type="body-md-bold" onPress={onTryAgain} testID="error-message-link">
        {translateRaw('order-confirmation.error.retry')}
      </Link>
    </ScreenState>
  );
};

/** Confirms the order of a week: when it arrives, and what is in it. */
export const OrderConfirmation = ({ weekId, onClose, onChangeMeals, onChangeAddons }: Props) => {
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('order_confirmation');
  const { loading, data, retry } = useOrderConfirmationData(weekId);

  if (loading || !data) {
    return (
      <ProvisionalScreen>
        {loading ? (
          <View style={styles.loading} accessibilityLiveRegion="polite" testID="order-confirmation-loading">
            <Spinner size="md" />
          </View>
        ) : (
          <OrderConfirmationError onTryAgain={retry} />
        )}
      </ProvisionalScreen>
    );
  }
  const { deliveryDate, editByDate, mealsList, addOnsList } = data;
  return (
    <SafeAreaView edges={['top']} style={styles.screen} testID="order-confirmation-screen">
      <ScrollView style={styles.list} contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
        <OrderConfirmationHeader deliveryDate={deliveryDate} editByDate={editByDate} />
        <OrderConfirmationList
          testID="order-confirmation-list-meals"
          title={translateRaw('order_confirmation.meals_ordered_counter', { count: countAll(mealsList) })}
          products={mealsList}
          onChange={onChangeMeals}
        />
        <OrderConfirmationList
          testID="order-confirmation-list-addons"
          title={translateRaw('order_confirmation.addons_ordered_counter', { count: countAll(addOnsList) })}
          products={addOnsList}
          onChange={onChangeAddons}
        />
      </ScrollView>
      <SafeAreaView edges={['bottom']} style={styles.footer}>
        <Button variant="primary" fullWidth onPress={onClose} testID="order-confirmation-ok-button">
          {translateRaw('order_confirmation.ok_cta')}
        </Button>
      </SafeAreaView>
    </SafeAreaView>
  );
};
