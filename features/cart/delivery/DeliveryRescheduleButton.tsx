import type { DeliveryAnswer } from '@bridge/repositories/nativeNavigation';
import { Icon, Text, useVantileStyles } from '@libs/design-system';
import { DATE_FORMATS, useFormatDate } from '@libs/i18n/useFormatDate';
import { useT9n } from '@libs/i18n/useT9n';
import { Pressable, View } from 'react-native';
import { useDataContext } from '../data/CartDataContext';
import { stylesConfig } from './DeliveryInfo.styles';
import { useRescheduleDelivery } from './useRescheduleDelivery';

interface Props {
  /** Brings the store's weeks up to date with what the customer chose. */
  updateWeeks: (answer: DeliveryAnswer) => Promise<unknown>;
}

/** Shows when the box comes, and leads to the host's own drawer to change it. */
export const DeliveryRescheduleButton = ({ updateWeeks }: Props) => {
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('cart');
  const formatDate = useFormatDate();
  const { delivery } = useDataContext();
  const reschedule = useRescheduleDelivery(updateWeeks);
  if (!delivery?.deliveryOption) return null;

  const { deliveryFrom, deliveryTo } = delivery.deliveryOption;
  const label = translateRaw('cart.revamp.delivery-info.header');
  const date = `${formatDate(delivery.dates.deliveryDate, DATE_FORMATS.WEEKDAY_MONTH_DAY)}, ${deliveryFrom} - ${deliveryTo}`;

  return (
    <Pressable
      testID="edit-delivery-button"
      accessibilityRole="button"
      accessibilityLabel={`${label}, ${date}`}
      onPress={reschedule}
      style={({ pressed }) => [styles.button, pressed && styles.button_pressed]}
    >
      <Icon icon="TruckOutline24" />
      <View style={styles.texts}>
        <Text accessible={false}>{label}</Text>
        <Text type="body-md-bold" accessible={false} testID="edit-delivery-button-date">
          {date}
        </Text>
      </View>
      <Icon icon="ChevronRightOutline24" />
    </Pressable>
  );
};
