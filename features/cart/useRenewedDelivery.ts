import { DeliveriesDataAccess } from '@bridge/repositories/hostSignals';
import { getAnswerTime } from '@libs/network/graphql/answerTimes';
import { useEffect, useEffectEvent } from 'react';

/** When the host last told of changed deliveries, with or without a cart on the screen. */
let changedAt = 0;
DeliveriesDataAccess.events.onDeliveriesUpdated(() => {
  changedAt = Date.now();
});

/** Reads the cart anew once its delivery may have moved: another day has other hours, and may have another price. */
export const useRenewedDelivery = (renew: () => unknown) => {
  DeliveriesDataAccess.handlers.useDeliveriesUpdateRefetch(renew);

  const renewOnOpening = useEffectEvent(() => {
    const answeredAt = getAnswerTime('GetCart');
    if (answeredAt > 0 && answeredAt <= changedAt) renew();
  });
  useEffect(() => renewOnOpening(), []);
};
