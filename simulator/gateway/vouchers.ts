import type { Customer } from './customers';

/** What a promo code takes off the first boxes of a plan that is taken up again. */
export interface Voucher {
  percent: number;
  boxes: number;
}

const vouchers = new Map<string, Voucher>([
  ['SAVE20', { percent: 20, boxes: 3 }],
  ['COMEBACK30', { percent: 30, boxes: 2 }],
  ['WELCOMEBACK', { percent: 10, boxes: 5 }],
]);

export const findVoucher = (code = '') => vouchers.get(code);

/** The code that the company offers by itself; who still has another plan gets none. */
export const getOfferedCode = ({ kind }: Customer) => (kind === 'cancelled' ? 'WELCOMEBACK' : undefined);
