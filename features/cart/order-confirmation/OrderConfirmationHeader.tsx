import { Icon, Text, useVantileStyles } from '@libs/design-system';
import { DATE_FORMATS, useFormatDate } from '@libs/i18n/useFormatDate';
import { useT9n } from '@libs/i18n/useT9n';
import { View } from 'react-native';
import { stylesConfig } from './OrderConfirmation.styles';

interface Props {
  deliveryDate: string;
  editByDate: string;
}

export const OrderConfirmationHeader = ({ deliveryDate, editByDate }: Props) => {
  const styles = useVantileStyles(stylesConfig);
  const formatDate = useFormatDate();
  const { translateRaw } = useT9n('order_confirmation');
  const dates = useT9n('orderconfirmation');

  return (
    <View style={styles.header} testID="order-confirmation-header">
      <Text type="headline-lg">{translateRaw('order_confirmation.saved_title')}</Text>
      <View style={styles.dates}>
        <View style={styles.check}>
          <Icon icon="CheckmarkOutline24" accessible={false} />
        </View>
        <View style={styles.datesText}>
          <Text type="headline-md" testID="order-confirmation-header-delivery-date">
            {dates.translateRaw('orderconfirmation.subtext.delivery_information', {
              day: formatDate(deliveryDate, DATE_FORMATS.DAY),
              date: formatDate(deliveryDate, DATE_FORMATS.DATE),
            })}
          </Text>
          <Text testID="order-confirmation-header-edit-by-date">
            {dates.translateRaw('orderconfirmation.subtext.pre_cut_off_information', {
              cutoffDate: formatDate(editByDate, DATE_FORMATS.SHORT),
            })}
          </Text>
        </View>
      </View>
    </View>
  );
};
