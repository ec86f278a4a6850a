import { useSetupAppStateActiveListener } from '@bridge/onForeground';
import { DeliveriesDataAccess, useHostTabChange, useSubscriptionsRefetch } from '@bridge/repositories/hostSignals';
import { getAnswerTime } from '@libs/network/graphql/answerTimes';
import { useRefetchDeliveries } from '@shop/deliveries/useRefetchDeliveries';

/** Loads the home's deliveries anew when they may have changed elsewhere. */
export const useDeliveryUpdatedListener = () => {
  const refetchDeliveries = useRefetchDeliveries();

  DeliveriesDataAccess.handlers.useDeliveriesUpdateRefetch(refetchDeliveries);
  // Another plan has other deliveries.
  useSubscriptionsRefetch(refetchDeliveries);
  useSetupAppStateActiveListener(refetchDeliveries);
  useHostTabChange(() => {
    // The customer may have changed the box in a store that the host shows in another tab.
    if (getAnswerTime('UpdateCart') > getAnswerTime('GetHomeDeliveries')) void refetchDeliveries();
  });
};
