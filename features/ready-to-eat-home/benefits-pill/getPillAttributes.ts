import type { WalletPromise } from '@libs/network/data/wallet/types';

const listDistinct = (values: (string | null | undefined)[]) =>
  [...new Set(values.filter(Boolean))].join(' | ') || undefined;

const getCategory = (amount: number) => {
  if (amount === 0) return 'none';
  return amount === 1 ? 'single' : 'multiple';
};

/** The attributes of the pill's trace. */
export const getPillAttributes = (promises: readonly WalletPromise[] | null, benefitsAmount: number, week = '') => ({
  scope: 'rte-home',
  week,
  benefitsAmount,
  category: getCategory(benefitsAmount),
  voucherCodes: listDistinct((promises ?? []).map(({ voucherCode }) => voucherCode)),
  promiseTypes: listDistinct((promises ?? []).map(({ type }) => type)),
  promiseSources: listDistinct((promises ?? []).map(({ source }) => source)),
  campaignTypes: listDistinct((promises ?? []).map(({ campaign }) => campaign?.type)),
});
