import { renderWithParams } from '@libs/i18n/renderWithParams';
import { useFormatCurrency } from '@libs/i18n/useFormatCurrency';
import { useT9n } from '@libs/i18n/useT9n';
import { useMealSelection } from '../../selection/useMealSelection';
import { ChangeQuantityEvent, SubscribeEvent } from '../addonSubscriptionEvents';
import { QuantityRows } from './QuantityRows';
import { DeliveryDate, type SubscriptionAnswer, SubscriptionContent } from './SubscriptionContent';

export const SubscribeContent = (answer: SubscriptionAnswer) => {
  const { addonData, deliveryDate, quantity, price, track, hide } = answer;
  const { translateRaw } = useT9n('store');
  const formatCurrency = useFormatCurrency();
  const onSubscribe = useMealSelection((store) => store.onSubscribe);

  const subscribe = () => {
    track(SubscribeEvent);
    track(ChangeQuantityEvent(0, quantity));
    onSubscribe(addonData.id, quantity, addonData.product.isAlcoholic);
    hide();
  };

  return (
    <SubscriptionContent
      heading={translateRaw('store.subscription-add-on.subscribe-modal-heading')}
      description={renderWithParams(translateRaw('store.subscription-add-on.subscribe-modal-description'), {
        deliveryDate: <DeliveryDate date={deliveryDate} type="body-md-bold" />,
      })}
      legalInfo={translateRaw('store.subscription-add-on.subscribe-modal-legal-info', {
        price: formatCurrency(Number(price.totalAmount)),
      })}
      primary={{ label: translateRaw('store.subscription-add-on.subscribe-modal-primary-cta'), onPress: subscribe }}
      secondary={{ label: translateRaw('store.subscription-add-on.subscribe-modal-secondary-cta'), onPress: hide }}
    >
      <QuantityRows {...answer} />
    </SubscriptionContent>
  );
};
