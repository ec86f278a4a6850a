import type { PriceRow } from './PriceRow';

interface CashCredit {
  /** Both in cents. */
  grandTotal: number;
  cashCreditBalance: number;
  /** Credit pays only for the next order that can still be changed. */
  isFutureWeek: boolean;
}

/** What the cash credit pays of this order, and what is left to pay. */
export const getCashCreditDetails = ({ grandTotal, cashCreditBalance, isFutureWeek }: CashCredit): PriceRow[] => {
  if (grandTotal <= 0 || cashCreditBalance <= 0 || isFutureWeek) return [];
  return [
    {
      type: 'cashCredit',
      price: Math.min(cashCreditBalance, grandTotal),
      descriptions: [{ label: 'cart.top-ups.order-summary.balance' }],
    },
    {
      type: 'amountDue',
      price: Math.max(0, grandTotal - cashCreditBalance),
      descriptions: [{ label: 'cart.top-ups.order-summary.amount-due' }],
    },
  ];
};
