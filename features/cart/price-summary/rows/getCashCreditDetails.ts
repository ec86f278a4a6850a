import type { PriceRow } from './PriceRow';

interface CashCredit {
  /** Both in cents. */
  grandTotal: number;
  cashCreditBalance: number;
  /** Only the next order is paid from the credit. */
  isFutureWeek: boolean;
}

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
