import { Hono } from 'hono';
import { listBoxes } from '../cart/box';
import { priceEntry } from '../cart/prices';
import type { Customer, SignedIn } from '../customers';
import { findDelivery } from '../deliveries';
import { getMarket } from '../market';
import { getMenu, isMeal, type Menu } from '../menu/menu';
import { getMainPlan } from '../plans';

interface PricedProduct {
  handle: string;
  quantityPerCourse?: { index: number | string; quantity: number }[];
}

interface Charge {
  reason: 'premium' | 'addon';
  /** Minor units, unlike every other amount of the answer. */
  amount: number;
  entity_id: string;
}

interface PricedLine {
  handle: string;
  unitPrice: number;
  priceId: string;
  charges?: Charge[];
  couponCode?: string;
  couponMoneyValue?: number;
}

const WELCOME = { code: 'WELCOME50', percent: 50 };

const major = (minor: number) => Math.round(minor) / 100;

const priceBox = (customer: Customer, { handle }: PricedProduct): PricedLine | undefined => {
  const box = listBoxes(customer).find((candidate) => candidate.handle === handle);
  if (!box) return undefined;
  const price = getMainPlan(customer).sku === handle ? box.unitPrice : box.oneOffPrice;
  const line = { handle, unitPrice: major(price), priceId: `price-${handle}` };
  if (customer.kind !== 'new') return line;
  return { ...line, couponCode: WELCOME.code, couponMoneyValue: major((price * WELCOME.percent) / 100) };
};

/** A charge of a meal is for one box of it; the reader multiplies. That of an add-on is for all units. */
const listCharges = (customer: Customer, menu: Menu, { quantityPerCourse = [] }: PricedProduct) =>
  quantityPerCourse.flatMap(({ index, quantity }) => {
    const entry = [...menu.byId.values()].find(({ courseIndex }) => String(courseIndex) === String(index));
    if (!entry) return [];
    const isSurcharge = isMeal(entry);
    const amount = Number(priceEntry(customer, menu, entry, isSurcharge ? 1 : quantity).totalAmount);
    const charge: Charge = {
      reason: isSurcharge ? 'premium' : 'addon',
      amount,
      entity_id: isSurcharge ? entry.meal.id : entry.article.id,
    };
    return amount > 0 ? [{ charge, total: isSurcharge ? amount * quantity : amount }] : [];
  });

const priceOrder = (customer: Customer, menu: Menu, products: PricedProduct[], isFutureWeek: boolean) => {
  const [boxProduct, ...others] = products;
  const box = boxProduct && priceBox(customer, boxProduct);
  if (!box) return undefined;
  const charged = others.map((product) => ({ product, charges: listCharges(customer, menu, product) }));
  const extras = charged.flatMap(({ charges }) => charges).reduce((sum, { total }) => sum + total, 0) / 100;
  const subTotal = box.unitPrice + extras;
  const shippingAmount = major(listBoxes(customer)[0]?.shippingPrice ?? 0);
  const isShippingFree = customer.kind === 'new' || (customer.kind === 'active' && !isFutureWeek);
  const shippingDiscountAmount = isShippingFree ? shippingAmount : 0;
  const discountAmount = (box.couponMoneyValue ?? 0) + shippingDiscountAmount;
  const taxAmount = major(subTotal * getMarket(customer.country).taxRate * 100);
  return {
    products: [
      box,
      ...charged.map(
        ({ product: { handle }, charges }): PricedLine => ({
          handle,
          unitPrice: major(charges.reduce((sum, { total }) => sum + total, 0)),
          priceId: `price-${handle}`,
          charges: charges.map(({ charge }) => charge),
        }),
      ),
    ],
    subTotal: major(subTotal * 100),
    taxAmount,
    shippingAmount,
    shippingDiscountAmount,
    discountAmount: major(discountAmount * 100),
    grandTotal: major((subTotal + taxAmount + shippingAmount - discountAmount) * 100),
    ...(customer.kind === 'active' && isShippingFree && { shippingBenefitInfo: { source: 'loyalty' } }),
    errorLoadingBenefit: false,
  };
};

interface PriceRequest {
  products?: PricedProduct[];
  isFutureWeek?: boolean;
}

export const cartPrice = new Hono<SignedIn>().post('/v1/carts/:week/price', async (context) => {
  const customer = context.get('customer');
  const week = context.req.param('week');
  if (!findDelivery(customer, week)) return context.json({ error: 'No delivery in that week' }, 404);
  const { products = [], isFutureWeek = false } = await context.req.json<PriceRequest>();
  const answer = priceOrder(customer, getMenu(customer, week), products, isFutureWeek);
  return answer ? context.json(answer) : context.json({ error: 'The first product is no box of this customer' }, 400);
});
