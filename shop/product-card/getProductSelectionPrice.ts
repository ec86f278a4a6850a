import type { ProductPricingFragment } from '@graphql';

type Prices = readonly ProductPricingFragment[];

export interface ProductSelectionPrice {
  /** Amounts are in cents, and those of the paired products are part of them. */
  totalPrice: number;
  totalPriceBeforeDiscount: number;
  totalDiscountPercentage: number;
  unit?: string | null;
}

const indexes = new WeakMap<Prices, Map<string, ProductPricingFragment>>();

/** Built once for each list: every card on screen looks its price up after every change of the box. */
const getIndex = (prices: Prices) => {
  let index = indexes.get(prices);
  if (!index) {
    // From the end, so that the first entry of a product is the one that stays.
    index = new Map(prices.toReversed().map((price) => [price.productId, price]));
    indexes.set(prices, index);
  }
  return index;
};

/** What a product and those paired with it cost, as the server priced them for the box. */
export const getProductSelectionPrice = (
  productId: string,
  pairedIds: readonly string[] = [],
  showTotal: boolean,
  prices: Prices | null | undefined,
): ProductSelectionPrice => {
  const result: ProductSelectionPrice = { totalPrice: 0, totalPriceBeforeDiscount: 0, totalDiscountPercentage: 0 };
  if (!prices) return result;

  const index = getIndex(prices);
  for (const id of [productId, ...pairedIds]) {
    const price = index.get(id);
    if (!price) continue;
    result.totalPrice += Number(showTotal ? price.totalAmount : price.unitAmount) || 0;
    result.totalPriceBeforeDiscount += Number(showTotal ? price.baseTotalAmount : price.baseUnitAmount) || 0;
    result.totalDiscountPercentage += Number(price.discountPercentage) || 0;
  }
  result.unit = index.get(productId)?.unit;
  return result;
};
