import { useSetupAppStateActiveListener } from '@bridge/onForeground';
import { DeliveriesDataAccess, useHostTabChange, useSubscriptionsRefetch } from '@bridge/repositories/hostSignals';
import { getAnswerTime } from '@libs/network/graphql/answerTimes';
import { useRefetchDeliveries } from '@shop/deliveries/useRefetchDeliveries';

/** Keeps the home in step with what the customer does elsewhere. */
export const useDeliveryUpdatedListener = () => {
  const refetchDeliveries = useRefetchDeliveries();

  DeliveriesDataAccess.handlers.useDeliveriesUpdateRefetch(refetchDeliveries);
  // Who has come back on another plan has other deliveries.
  useSubscriptionsRefetch(refetchDeliveries);
  useSetupAppStateActiveListener(refetchDeliveries);
  useHostTabChange(() => {
    // The box may have been changed in a store behind another tab.
    if (getAnswerTime('UpdateCart') > getAnswerTime('GetHomeDeliveries')) void refetchDeliveries();
  });
};
