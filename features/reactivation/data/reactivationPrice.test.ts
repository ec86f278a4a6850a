import { type ReactivationPrice, transformReactivationPriceResponse } from './reactivationPrice';

/** As the server writes it, which leaves out what is 0. */
const money = (amount: number) => {
  const [units, nanos] = [Math.trunc(amount), Math.round((amount % 1) * 1e9)];
  return { ...(units && { units }), ...(nanos && { nanos }) };
};

const price = (specs: { meals: number; size: number }): ReactivationPrice => ({
  products: [
    {
      id: 'XA-CBR-8-1-0',
      priceId: 'p1',
      ...specs,
      price: money(80),
      paidPrice: money(19.99),
      pricePerServing: { original: money(10), withDiscount: money(2.5) },
    },
  ],
  shipping: { base: money(4.99), discount: money(0) },
  subtotal: money(80),
  totalTax: money(1.01),
  grandTotal: money(0.29),
  currencyCode: 'USD',
});

it('shows the prices of the server, and reports its own arithmetic', () => {
  expect(transformReactivationPriceResponse(price({ meals: 8, size: 1 }))).toEqual({
    initialPricePerServing: 10,
    discountedPricePerServing: 2.5,
    analyticsEventValues: {
      productPriceId: 'p1',
      productSku: 'XA-CBR-8-1-0',
      currency: 'USD',
      servingPrice: 10,
      servingPriceWithDiscount: 2.49,
      boxPrice: 80,
      boxPriceWithDiscount: 19.98,
      shippingPrice: 4.99,
      shippingDiscount: 0,
      totalPrice: 86,
      totalPriceWithDiscount: 0.28,
    },
  });
});

it('has no price per serving for a box without any, and none for no product', () => {
  expect(transformReactivationPriceResponse(price({ meals: 0, size: 1 })).analyticsEventValues.servingPrice).toBe(0);
  expect(() => transformReactivationPriceResponse({ ...price({ meals: 8, size: 1 }), products: [] })).toThrow(
    'No product',
  );
});
