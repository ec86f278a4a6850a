import type { PriceRow } from './rows/PriceRow';

const toMajor = (cents: number) => Number((cents / 100).toFixed(2));

/** The amounts that the price event tells. */
export const priceEventValues = ({ price, basePrice = price }: PriceRow, discountAndShippingRows: PriceRow[]) => {
  const shipping = discountAndShippingRows.find(({ type }) => type === 'shipping')?.basePrice;
  return {
    totalPrice: toMajor(basePrice),
    totalPriceWithDiscount: toMajor(price),
    shippingPrice: shipping ? toMajor(shipping) : undefined,
  };
};
