import { postJson } from '@libs/network/data/json';
import type { LocalizedParams } from '@libs/network/data/marketParams';
import type { Getter } from '@libs/network/data/useRestQuery';

interface Params {
  voucher: string;
  products: string[];
  customer_id: number;
  subscription_id: number;
}

/** Whether a voucher counts for these products: only a valid code comes back as it was sent. */
export const postVoucherValidation: Getter<Params & LocalizedParams, boolean> = async (
  { voucher, systemCountry, ...params },
  queryKey,
  fetch,
) => {
  const { code } = await postJson<{ code?: string }>(fetch, queryKey, '/voucher/validate', {
    data: { country: systemCountry, code: voucher, ...params },
  });
  return code === voucher;
};
