import { InlineMessage } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { useState } from 'react';
import type { EnrichedDelivery } from '../data/EnrichedDelivery';

interface Props {
  deliveries?: readonly Pick<EnrichedDelivery, 'flags'>[];
  onPress: () => void;
}

/** Says how many deliveries were moved because of a holiday, until the customer closes the message. */
export const DeliveryHolidayChangeMessage = ({ deliveries = [], onPress }: Props) => {
  const { translateRaw } = useT9n('home-page-meals');
  const [isClosed, setIsClosed] = useState(false);
  const amount = deliveries.filter(({ flags }) => flags.isHolidayDelivery).length;
  if (amount === 0 || isClosed) return null;

  const title =
    amount > 1
      ? translateRaw('homepage.holiday_delivery_change_message_other', { amount })
      : translateRaw('homepage.holiday_delivery_change_message_one');
  return (
    <InlineMessage variant="warning" link={{ title, onPress }} onPressClose={() => setIsClosed(true)}>
      {null}
    </InlineMessage>
  );
};
