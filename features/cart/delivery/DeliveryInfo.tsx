import { Text, useVantileStyles } from '@libs/design-system';
import { renderWithParams } from '@libs/i18n/renderWithParams';
import { DATE_FORMATS, useFormatDate } from '@libs/i18n/useFormatDate';
import { useT9n } from '@libs/i18n/useT9n';
import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { useDataContext } from '../data/CartDataContext';
import { SectionTitle } from '../layout/SectionTitle';
import { stylesConfig } from './DeliveryInfo.styles';
import { DeliveryRescheduleButton } from './DeliveryRescheduleButton';

/** Until when the order can change, and when it comes. */
export const DeliveryInfo = (props: ComponentProps<typeof DeliveryRescheduleButton>) => {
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
      <DeliveryRescheduleButton {...props} />
    </View>
  );
};
