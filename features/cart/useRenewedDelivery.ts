import { DeliveriesDataAccess } from '@bridge/repositories/hostSignals';
import { getAnswerTime } from '@libs/network/graphql/answerTimes';
import { useEffect, useEffectEvent } from 'react';

/** When deliveries last changed, with or without a cart on the screen. */
let changedAt = 0;
/** For a change of several deliveries of which the host doesn't tell by itself. */
export const noteChange = () => {
  changedAt = Date.now();
};
DeliveriesDataAccess.events.onDeliveriesUpdated(noteChange);

/** Reads the cart anew once its delivery may have moved: another day has other hours, and may have another price. */
export const useRenewedDelivery = (renew: () => unknown) => {
  DeliveriesDataAccess.handlers.useDeliveriesUpdateRefetch(renew);

  const renewOnOpening = useEffectEvent(() => {
    const answeredAt = getAnswerTime('GetCart');
    if (answeredAt > 0 && answeredAt <= changedAt) renew();
  });
  useEffect(() => renewOnOpening(), []);
};
