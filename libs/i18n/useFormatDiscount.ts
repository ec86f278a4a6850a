import { useCallback } from 'react';
import { type CurrencyOptions, useFormatCurrency } from './useFormatCurrency';

export const DISCOUNT_TYPES = { PERCENT: 'percent', FIXED: 'fixed' } as const;

interface Discount {
  discountAmount?: number;
  /** Every type but "percent" is an amount of money. */
  discountType?: string;
}

interface DiscountOptions extends CurrencyOptions {
  /** Percentages come in hundredths of a percent unless told otherwise. */
  convertBasisPoints?: boolean;
}

export const useFormatDiscount = ({ convertBasisPoints = true, ...currencyOptions }: DiscountOptions = {}) => {
  const formatCurrency = useFormatCurrency(currencyOptions);
  return useCallback(
    ({ discountAmount = 0, discountType }: Discount) =>
      discountType === DISCOUNT_TYPES.PERCENT
        ? `${Math.round(convertBasisPoints ? discountAmount / 100 : discountAmount)}%`
        : formatCurrency(discountAmount),
    [formatCurrency, convertBasisPoints],
  );
};
