import { DeliveriesDataAccess, useHostTabChange, useSubscriptionsRefetch } from '@bridge/repositories/hostSignals';
import { useSetupAppStateActiveListener } from '@bridge/useSetupAppStateActiveListener';
import { getAnswerTime } from '@libs/network/graphql/answerTimes';
import { useRefetchDeliveries } from '@shop/deliveries/useRefetchDeliveries';
import { useUpdateWeeks } from '@shop/deliveries/useUpdateWeeks';

/** Keeps the home, and the weeks that the store lists, in step with what the customer does elsewhere. */
export const useDeliveryUpdatedListener = () => {
  const refetchDeliveries = useRefetchDeliveries();
  const updateWeeks = useUpdateWeeks();

  DeliveriesDataAccess.handlers.useDeliveriesUpdateRefetch(async (update) => {
    const { action, week } = update ?? {};
    const isSkip = action === 'skipped' || action === 'unskipped';
    // A holiday moves several weeks at once.
    const isOfStore = isSkip || action === 'rescheduled';
    const refetches = [refetchDeliveries(), isOfStore && updateWeeks(isSkip ? week : undefined)];
    await Promise.all(refetches).catch((error) => console.warn('[Home] The weeks could not be updated:', error));
  });

  // Who has come back on another plan has other deliveries.
  useSubscriptionsRefetch(refetchDeliveries);
  useSetupAppStateActiveListener(refetchDeliveries);
  useHostTabChange(() => {
    // The box may have been changed in a store behind another tab.
    if (getAnswerTime('UpdateCart') > getAnswerTime('GetHomeDeliveries')) void refetchDeliveries();
  });
};
