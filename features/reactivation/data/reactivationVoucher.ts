import { getJson } from '@libs/network/data/json';
import type { LocalizedParams } from '@libs/network/data/marketParams';
import { RequestIds } from '@libs/network/data/requestIds';
import { type Getter, useRestQuery } from '@libs/network/data/useRestQuery';

interface Params {
  type: string;
  planId?: string;
}

const getReactivationVoucher: Getter<Params & LocalizedParams, { voucherCode?: string }> = (
  { systemCountry, ...params },
  queryKey,
  fetch,
) =>
  getJson(fetch, queryKey, '/reactivation-voucher-provider/voucher', { query: { country: systemCountry, ...params } });

/** The code that the company offers to whoever has left this plan. */
export const useReactivationVoucher = (planId?: string) =>
  useRestQuery(
    {
      requestId: RequestIds['reactivation-voucher-provider.voucher'],
      params: { type: 'app-onsite', planId },
      get: getReactivationVoucher,
    },
    { enabled: Boolean(planId) },
  );
