import type { ProductPricingFragment } from '@graphql';
import { indexPrices } from './selectors';

export interface ProductSelectionPrice {
  /** Amounts are in cents, and those of the paired products are part of them. */
  totalPrice: number;
  totalPriceBeforeDiscount: number;
  totalDiscountPercentage: number;
  unit?: string | null;
}

/** What a product and those paired with it cost, as the server priced them for the box. */
export const getProductSelectionPrice = (
  productId: string,
  pairedIds: readonly string[] = [],
  showTotal: boolean,
  prices: readonly ProductPricingFragment[] | null | undefined,
): ProductSelectionPrice => {
  const known = indexPrices(prices);
  const result: ProductSelectionPrice = { totalPrice: 0, totalPriceBeforeDiscount: 0, totalDiscountPercentage: 0 };
  for (const id of [productId, ...pairedIds]) {
    const price = known[id];
    if (!price) continue;
    result.totalPrice += Number(showTotal ? price.totalAmount : price.unitAmount) || 0;
    result.totalPriceBeforeDiscount += Number(showTotal ? price.baseTotalAmount : price.baseUnitAmount) || 0;
    result.totalDiscountPercentage += Number(price.discountPercentage) || 0;
  }
  result.unit = known[productId]?.unit;
  return result;
};
