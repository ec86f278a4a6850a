import type { ProductPricingFragment } from '@graphql';
import type { SelectedProduct } from './selectionState';
import { indexPrices } from './selectors';

export interface ProductSelectionPrice {
  /** Amounts are in cents, and those of the paired products are part of them. */
  totalPrice: number;
  totalPriceBeforeDiscount: number;
  totalDiscountPercentage: number;
  /** What one piece is, such as "loaf". Left out where the price is that of several. */
  unit?: string | null;
  /** Otherwise the amounts are those of the whole line: an add-on that comes with a meal has no price for each serving. */
  isPerServing: boolean;
}

/** For several products with different discounts: what the customer saves on their sum. */
const getDiscount = (price: number, priceBefore: number) =>
  priceBefore > price ? Math.round((1 - price / priceBefore) * 100) : 0;

/** How many of an add-on come with a number of meals: for each meal, the smallest amount that it is sold in. */
const countPaired = (price: ProductPricingFragment, meals: number): number =>
  (('pricePerQuantity' in price && price.pricePerQuantity?.[0]?.quantity) || 1) * Math.max(meals, 1);

/** What a product and those paired with it cost, as the server priced them for the box. */
export const getProductSelectionPrice = (
  productId: string,
  pairedIds: readonly string[] = [],
  showTotal: boolean,
  prices: readonly ProductPricingFragment[] | null | undefined,
  lines: readonly SelectedProduct[] = [],
): ProductSelectionPrice => {
  const known = indexPrices(prices);
  const countInBox = (id: string) => lines.find((line) => line.id === id)?.quantity ?? 0;
  const priced = [productId, ...pairedIds].flatMap((id) => known[id] ?? []);
  const isPerServing = !showTotal && !pairedIds.some((id) => known[id]);

  /** The box may hold more of a paired add-on, for other meals or alone: only what comes with this meal counts. */
  const countUnits = (price: ProductPricingFragment): number | undefined => {
    if (isPerServing) return 1;
    if (price.productId === productId) return undefined;
    const paired = countPaired(price, countInBox(productId));
    return paired < countInBox(price.productId) ? paired : undefined;
  };

  let [totalPrice, totalPriceBeforeDiscount] = [0, 0];
  for (const price of priced) {
    const units = countUnits(price);
    totalPrice += (units ? units * Number(price.unitAmount) : Number(price.totalAmount)) || 0;
    totalPriceBeforeDiscount += (units ? units * Number(price.baseUnitAmount) : Number(price.baseTotalAmount)) || 0;
  }
  return {
    totalPrice,
    totalPriceBeforeDiscount,
    totalDiscountPercentage:
      priced.length > 1
        ? getDiscount(totalPrice, totalPriceBeforeDiscount)
        : Number(priced[0]?.discountPercentage) || 0,
    unit: totalPrice === Number(known[productId]?.unitAmount) ? known[productId]?.unit : undefined,
    isPerServing,
  };
};
