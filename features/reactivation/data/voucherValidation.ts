import { postJson } from '@libs/network/data/json';
import type { LocalizedParams } from '@libs/network/data/marketParams';
import type { Getter } from '@libs/network/data/useRestQuery';

interface Params {
  voucher: string;
  products: string[];
  customer_id: number;
  subscription_id: number;
}

/** Only a code that counts for these products comes back as it was sent. */
export const getVoucherValidation: Getter<Params & LocalizedParams, { code?: string }> = (
  { voucher, systemCountry, ...params },
  queryKey,
  fetch,
) => postJson(fetch, queryKey, '/voucher/validate', { data: { country: systemCountry, code: voucher, ...params } });
