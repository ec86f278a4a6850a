import { useRefresh } from '@app/operations/useRefresh';
import { invalidateRequest } from '@libs/network/data/invalidation';
import { RequestIds } from '@libs/network/data/requestIds';
import { useRefetchDeliveries } from '@shop/deliveries/useRefetchDeliveries';

const shown = [
  'customer.info',
  'customer.subscriptions',
  'customer-wallet.benefitDistribution',
  'menu.byWeek',
  'reactivation.subscription',
  'reactivation-voucher-provider.voucher',
] as const;

const refetchRecords = () => Promise.all(shown.map((id) => invalidateRequest(RequestIds[id])));

/** Pulling the feed loads all of the home again. */
export const useRefreshHome = () =>
  useRefresh({ refetchFunctions: [useRefetchDeliveries(), refetchRecords], isRefetching: false });
