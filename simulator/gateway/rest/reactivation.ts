import type { Money } from '@libs/i18n/convertMoneyToNumber';
import { Hono } from 'hono';
import { boxPrices } from '../cart/box';
import { now } from '../clock';
import type { Customer, SignedIn } from '../customers';
import { deliveryWindow } from '../deliveryWindow';
import { getMarket } from '../market';
import { listPlans, type Plan } from '../plans';
import { findVoucher, getOfferedCode, type Voucher } from '../vouchers';
import { dateInWeek, deliveryWeekOf, shiftWeek } from '../weeks';
import { describeSubscription } from './subscriptions';

const toMoney = (minor: number): Money => ({
  units: Math.trunc(minor / 100),
  nanos: Math.round(minor % 100) * 10_000_000,
});

/** A plan that is taken up again today brings its first box in two weeks. */
const describePlan = (customer: Customer, plan: Plan) => {
  const { productType, deliveryOption, ...subscription } = describeSubscription(customer, plan);
  const nextDeliveryWeek = shiftWeek(deliveryWeekOf(now(customer.key)), 2);
  return {
    ...subscription,
    productType: { ...productType, price: boxPrices(customer, plan.meals).unitPrice },
    deliveryOption: { ...deliveryOption, deliveryDate: dateInWeek(nextDeliveryWeek, deliveryWindow.day) },
    nextDeliveryWeek,
  };
};

const describeVoucher = (code: string, { percent, boxes }: Voucher) => {
  const offer = `${percent}% off your next ${boxes} boxes`;
  return {
    discount_communication_id: `dc-${code.toLowerCase()}`,
    channel: 'app',
    lifetime: `${boxes}-boxes`,
    box_count: boxes,
    messages: {
      reactivation_summary_message: `Enjoy ${offer}`,
      title_for_reactivation: `${percent}% off`,
      react_app_promo_banner: `Reactivate now to enjoy ${offer}`,
      unified_app_reactivation_promo_banner: `Get ${offer} when you reactivate.`,
      unified_app_reactivation_short_promo_message: offer,
      unified_app_reactivation_apply_discount_message: `Apply ${percent}% discount`,
    },
  };
};

const pricePlan = (customer: Customer, plan: Plan, percent: number) => {
  const { unitPrice, shippingPrice } = boxPrices(customer, plan.meals);
  const { taxRate, currency } = getMarket(customer.country);
  const paid = Math.round(unitPrice * (1 - percent / 100));
  const tax = Math.round(paid * taxRate);
  const servings = plan.meals * plan.servings;
  return {
    products: [
      {
        id: plan.sku,
        priceId: `price-${plan.sku}`,
        meals: plan.meals,
        size: plan.servings,
        price: toMoney(unitPrice),
        paidPrice: toMoney(paid),
        pricePerServing: { original: toMoney(unitPrice / servings), withDiscount: toMoney(paid / servings) },
      },
    ],
    shipping: { base: toMoney(shippingPrice), discount: toMoney(0) },
    subtotal: toMoney(unitPrice),
    totalTax: toMoney(tax),
    grandTotal: toMoney(paid + tax + shippingPrice),
    currencyCode: currency,
  };
};

interface PriceRequest {
  voucherCode?: string;
  planID?: string;
}

export const reactivation = new Hono<SignedIn>()
  .get('/reactivation-subscription', (context) => {
    const customer = context.get('customer');
    const plan = listPlans(customer).find(
      ({ subscriptionId }) => subscriptionId === context.req.query('subscription-id'),
    );
    return plan
      ? context.json({ subscription: describePlan(customer, plan) })
      : context.json({ error: 'No such subscription' }, 404);
  })
  .get('/reactivation-voucher-provider/voucher', (context) =>
    context.json({ voucherCode: getOfferedCode(context.get('customer')) }),
  )
  .post('/voucher/validate', async (context) => {
    const { code } = await context.req.json<{ code?: string }>();
    return context.json(findVoucher(code) ? { code } : { error: 'No valid voucher' });
  })
  .get('/price-presentation/v2/discount_communication/voucher/:code', (context) => {
    const { code } = context.req.param();
    const voucher = findVoucher(code);
    if (!voucher) return context.json({ error: 'No such voucher' }, 404);
    const { messages, ...communication } = describeVoucher(code, voucher);
    return context.json({ ...communication, presets: { [context.req.query('skus') ?? '']: messages } });
  })
  .post('/reactivations/checkout/price', async (context) => {
    const customer = context.get('customer');
    const { voucherCode, planID } = await context.req.json<PriceRequest>();
    const plan = listPlans(customer).find(({ id }) => id === planID);
    return plan
      ? context.json(pricePlan(customer, plan, findVoucher(voucherCode)?.percent ?? 0))
      : context.json({ error: 'No such plan' }, 404);
  });
