import { convertMoneyToNumber, type Money } from '@libs/i18n/convertMoneyToNumber';
import { getQVWeek } from '@libs/i18n/deliveryWeek';
import { postJson } from '@libs/network/data/json';
import type { LocalizedParams, useBusinessDivisionParams } from '@libs/network/data/marketParams';
import type { Getter } from '@libs/network/data/useRestQuery';
import type { Voucher, VoucherPriceInfo } from '../vouchers/Voucher';
import type { ReactivationSubscription } from './reactivationSubscription';

export interface ReactivationPrice {
  products: {
    id: string;
    priceId: string;
    meals: number;
    size: number;
    price: Money;
    paidPrice: Money;
    pricePerServing: { original: Money; withDiscount: Money };
  }[];
  shipping: { base: Money; discount: Money };
  subtotal: Money;
  totalTax: Money;
  grandTotal: Money;
  currencyCode: string;
}

/** For amounts in analytics events. 19.99 becomes 19.98, since 19.99 * 100 is a little less than 1999 for a computer. */
const truncateToTwoDecimals = (amount: number) => Math.floor(amount * 100) / 100;

export const transformReactivationPriceResponse = (answer: ReactivationPrice): VoucherPriceInfo => {
  const [product] = answer.products;
  if (!product) throw new Error('No product found in price response');
  const { shipping } = answer;
  const price = convertMoneyToNumber(product.price);
  const paidPrice = convertMoneyToNumber(product.paidPrice);
  const servings = product.meals * product.size;
  const total = [answer.subtotal, answer.totalTax, shipping.base].reduce(
    (sum, money) => sum + convertMoneyToNumber(money),
    0,
  );
  const perServing = (amount: number) => (servings > 0 ? truncateToTwoDecimals(amount / servings) : 0);

  return {
    initialPricePerServing: convertMoneyToNumber(product.pricePerServing.original),
    discountedPricePerServing: convertMoneyToNumber(product.pricePerServing.withDiscount),
    analyticsEventValues: {
      productPriceId: product.priceId,
      productSku: product.id,
      currency: answer.currencyCode,
      servingPrice: perServing(price),
      servingPriceWithDiscount: perServing(paidPrice),
      boxPrice: truncateToTwoDecimals(price),
      boxPriceWithDiscount: truncateToTwoDecimals(paidPrice),
      shippingPrice: truncateToTwoDecimals(convertMoneyToNumber(shipping.base)),
      shippingDiscount: truncateToTwoDecimals(convertMoneyToNumber(shipping.discount)),
      totalPrice: truncateToTwoDecimals(total),
      totalPriceWithDiscount: truncateToTwoDecimals(convertMoneyToNumber(answer.grandTotal)),
    },
  };
};

/** What the gateway wants to know for the price of a plan that is taken up again with a voucher. */
export const getFetchVoucherPriceDetailsParams = ({ code }: Voucher, subscription: ReactivationSubscription) => ({
  voucherCode: code,
  planID: subscription.planId,
  customerUUID: subscription.customerUUID,
  delivery: { handle: subscription.deliveryHandle, date: subscription.deliveryDate, qvWeek: getQVWeek() },
  products: [{ handle: subscription.productHandle }],
  shippingAddress: subscription.shippingAddress,
});

interface Params extends ReturnType<typeof getFetchVoucherPriceDetailsParams> {
  qvPublicID?: string;
  businessDivision: ReturnType<typeof useBusinessDivisionParams>;
}

export const getReactivationPrice: Getter<Params & LocalizedParams, ReactivationPrice> = (
  { systemCountry, ...params },
  queryKey,
  fetch,
) => postJson(fetch, queryKey, '/reactivations/checkout/price', { data: { country: systemCountry, ...params } });
