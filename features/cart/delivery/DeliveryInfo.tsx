import type { DeliveryAnswer } from '@bridge/repositories/nativeNavigation';
import { createStylesConfig, Icon, Text, useVantileStyles } from '@libs/design-system';
import { renderWithParams } from '@libs/i18n/renderWithParams';
import { DATE_FORMATS, useFormatDate } from '@libs/i18n/useFormatDate';
import { useT9n } from '@libs/i18n/useT9n';
import { Pressable, View } from 'react-native';
import { useDataContext } from '../data/CartDataContext';
import { SectionTitle } from '../layout/SectionTitle';
import { useRescheduleDelivery } from './useRescheduleDelivery';

const stylesConfig = createStylesConfig({
  section: { gap: 'global.spacing.sm2' },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 'global.spacing.sm1',
    paddingHorizontal: 'global.spacing.sm1',
    paddingVertical: 'global.spacing.sm2',
    borderRadius: 'global.borderRadius.md',
    backgroundColor: 'alias.color.messages.background.info.subtle',
  },
  button_pressed: { opacity: 'alias.opacity.disabled' },
  texts: { flex: 1 },
});

interface Props {
  /** Loads the store's weeks anew, after the customer has moved deliveries. */
  updateWeeks: (answer: DeliveryAnswer) => Promise<unknown>;
}

/** Until when the order can be changed, and when it arrives. */
export const DeliveryInfo = ({ updateWeeks }: Props) => {
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('cart');
  const formatDate = useFormatDate();
  const { delivery } = useDataContext();
  const date = formatDate(delivery?.dates.cutOffDate, DATE_FORMATS.SHORT);

  return (
    <View style={styles.section}>
      <SectionTitle title={translateRaw('cart.revamp.payment-delivery.header')} />
      <Text testID="delivery-info-date">
        {renderWithParams(translateRaw('cart.revamp.payment-delivery.cutoff'), {
          date: <Text type="body-md-bold">{date}</Text>,
        })}
      </Text>
      <DeliveryRescheduleButton updateWeeks={updateWeeks} />
    </View>
  );
};

/** Shows day and hours of the delivery. A press opens the host's drawer, where they can be changed. */
const DeliveryRescheduleButton = ({ updateWeeks }: Props) => {
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('cart');
  const formatDate = useFormatDate();
  const { delivery } = useDataContext();
  const reschedule = useRescheduleDelivery(updateWeeks);
  if (!delivery?.deliveryOption) return null;

  const { deliveryFrom, deliveryTo } = delivery.deliveryOption;
  const label = translateRaw('cart.revamp.delivery-info.header');
  const day = formatDate(delivery.dates.deliveryDate, DATE_FORMATS.WEEKDAY_MONTH_DAY);
  const date = `${day}, ${deliveryFrom} - ${deliveryTo}`;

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
