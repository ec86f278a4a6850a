import { queryClient } from '@bridge/queryClient';
import { useLocalizeParams } from '@libs/network/data/marketParams';
import { RequestIds } from '@libs/network/data/requestIds';
import { useQuery } from '@tanstack/react-query';
import type { ReactivationSubscription } from '../data/reactivationSubscription';
import { type Voucher, type VoucherSource, VoucherStatus } from './Voucher';

interface VoucherQuery {
  source: VoucherSource;
  code?: string;
  subscription?: ReactivationSubscription;
  fetch: (unchecked: Voucher, subscription: ReactivationSubscription) => Promise<Voucher>;
  /** Tells two links with the same code apart: each is checked anew. */
  linkId?: string;
}

/** A code's voucher once both the code and the plan are known. A banner that is mounted again asks again. */
export const useVoucherQuery = ({ source, code, subscription, fetch, linkId }: VoucherQuery) => {
  const market = useLocalizeParams();
  const { data, isError } = useQuery(
    {
      queryKey: [
        RequestIds['voucher.validation'],
        { source, code, subscriptionId: subscription?.id, linkId, ...market },
      ],
      queryFn: () =>
        code && subscription ? fetch({ code, source, status: VoucherStatus.PENDING }, subscription) : null,
      enabled: Boolean(code && subscription),
      gcTime: 0,
    },
    queryClient,
  );
  return { voucher: data ?? undefined, isError };
};
