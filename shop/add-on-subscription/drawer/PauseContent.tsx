import { useT9n } from '@libs/i18n/useT9n';
import { useEffect, useEffectEvent } from 'react';
import { useMealSelection } from '../../selection/useMealSelection';
import { DisplaySkipOrUnsubscribeEvent, SkipEvent, UnsubscribeEvent } from '../addonSubscriptionEvents';
import { type SubscriptionAnswer, SubscriptionContent } from './SubscriptionContent';
import { FixedQuantity, SubscriptionItemRow } from './SubscriptionItemRow';

/** The customer takes what is subscribed out of the box: only this time, or for good? */
export const PauseContent = ({ addonData, quantity, price, track, hide }: SubscriptionAnswer) => {
  const { translateRaw } = useT9n('store');
  const onPauseSubscription = useMealSelection((store) => store.onPauseSubscription);
  const onCancelSubscription = useMealSelection((store) => store.onCancelSubscription);

  const reportDisplay = useEffectEvent(() => track(DisplaySkipOrUnsubscribeEvent));
  useEffect(() => reportDisplay(), []);

  const skip = () => {
    track(SkipEvent);
    onPauseSubscription(addonData.id);
    hide();
  };
  const unsubscribe = () => {
    track(UnsubscribeEvent);
    onCancelSubscription(addonData.id);
    hide();
  };

  return (
    <SubscriptionContent
      heading={translateRaw('store.subscription-add-on.unsubscribe-modal-heading')}
      description={translateRaw('store.subscription-add-on.unsubscribe-modal-description')}
      legalInfo={translateRaw('store.subscription-add-on.unsubscribe-modal-legal-info')}
      primary={{ label: translateRaw('store.subscription-add-on.unsubscribe-modal-primary-cta'), onPress: skip }}
      secondary={{
        label: translateRaw('store.subscription-add-on.unsubscribe-modal-secondary-cta'),
        onPress: unsubscribe,
      }}
    >
      <SubscriptionItemRow product={addonData.product} price={price}>
        <FixedQuantity quantity={quantity} />
      </SubscriptionItemRow>
    </SubscriptionContent>
  );
};
