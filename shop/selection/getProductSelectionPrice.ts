import type { ProductPricingFragment } from '@graphql';
import { indexPrices } from './selectors';

export interface ProductSelectionPrice {
  /** Amounts are in cents, and those of the paired products are part of them. */
  totalPrice: number;
  totalPriceBeforeDiscount: number;
  totalDiscountPercentage: number;
  unit?: string | null;
  /** Else the amounts are those of the whole line: what comes with a meal is charged once, whoever eats of it. */
  isPerServing: boolean;
}

/** Each product of several has a discount of its own: what the customer saves on their price is one. */
const getDiscount = (price: number, priceBefore: number) =>
  priceBefore > price ? Math.round((1 - price / priceBefore) * 100) : 0;

/** What a product and those paired with it cost, as the server priced them for the box. */
export const getProductSelectionPrice = (
  productId: string,
  pairedIds: readonly string[] = [],
  showTotal: boolean,
  prices: readonly ProductPricingFragment[] | null | undefined,
): ProductSelectionPrice => {
  const known = indexPrices(prices);
  const priced = [productId, ...pairedIds].flatMap((id) => known[id] ?? []);
  const isPerServing = !showTotal && !pairedIds.some((id) => known[id]);
  let [totalPrice, totalPriceBeforeDiscount] = [0, 0];
  for (const price of priced) {
    totalPrice += Number(isPerServing ? price.unitAmount : price.totalAmount) || 0;
    totalPriceBeforeDiscount += Number(isPerServing ? price.baseUnitAmount : price.baseTotalAmount) || 0;
  }
  return {
    totalPrice,
    totalPriceBeforeDiscount,
    totalDiscountPercentage:
      priced.length > 1
        ? getDiscount(totalPrice, totalPriceBeforeDiscount)
        : Number(priced[0]?.discountPercentage) || 0,
    unit: known[productId]?.unit,
    isPerServing,
  };
};
