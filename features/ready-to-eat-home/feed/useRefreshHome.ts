import { useRefresh } from '@app/operations/useRefresh';
import { refetchShownRecords } from '@libs/network/data/invalidation';
import { useRefetchDeliveries } from '@shop/deliveries/useRefetchDeliveries';

/** Pulling the feed loads all of the home again. */
export const useRefreshHome = () =>
  useRefresh({ refetchFunctions: [useRefetchDeliveries(), refetchShownRecords], isRefetching: false });
