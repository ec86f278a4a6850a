import { ACCEPTED_PROMO_CODE } from './acceptedPromoCode';

/** Letters count in either case. Blanks around a code count as part of it. */
export const checkPromoCode = (code: string) => {
  if (!code.trim()) return { isAccepted: false, message: 'Please enter a valid promo code' };
  return code.toUpperCase() === ACCEPTED_PROMO_CODE
    ? { isAccepted: true, message: 'Promo code successfully applied!' }
    : { isAccepted: false, message: 'Invalid promo code. Please try again.' };
};
