/*
 * Presents the plans of the signed-in customer as subscriptions in the shape that the network
 * layer reads. A sample subscription supplies the fields that don't matter here, and values from
 * the customer, plan, market, prices and deliveries are laid over it. Each route starts from the
 * customer's own plans, so an id that is not among them ends in a 404. Nothing is stored here;
 * every answer is computed afresh.
 */
import { vmsSubscription } from '@libs/network/data/customer/subscriptionMocks';
import type {
  Address,
  CustomerSubscription,
  SubscriptionProductType,
} from '@libs/network/data/customer/subscriptionTypes';
import { Hono } from 'hono';
import { boxPrices } from '../cart/box';
import type { Customer, SignedIn } from '../customers';
import { findDelivery, findNextEditable } from '../deliveries';
import { deliveryWindow } from '../deliveryWindow';
import { getMarket } from '../market';
import { listPlans, type Plan } from '../plans';
import { describeDelivery, describeWindow, familyTags } from './describeDelivery';

/** Paused, and with nothing of a next delivery. */
const { pausedAt, ...sample } = vmsSubscription;

/**
 * The sample is spread first so that the fields after it win. The house number is fixed at 12:
 * address1 holds it together with the street, address1Street the street alone.
 */
const describeAddress = (customer: Customer): Address => {
  const { street, city, postcode, iso3, name } = getMarket(customer.country);
  return {
    ...sample.shippingAddress,
    firstName: customer.firstName,
    lastName: customer.lastName,
    address1: `12 ${street}`,
    address1Street: street,
    city,
    postcode,
    country: { iso2Code: customer.country, iso3Code: iso3, id: customer.country, name, link: null },
  };
};

/**
 * The handle is put together from the plan: 3 meals for 2 servings end in '-box-3-2'. The family
 * is spread separately, because replacing it outright would lose the sample's other family fields.
 */
const describeProductType = (customer: Customer, plan: Plan): SubscriptionProductType => {
  const { unitPrice, shippingPrice } = boxPrices(customer, plan.meals);
  // Box prices come in hundredths and go out in whole units: 5994 becomes 59.94. The shipping
  // price below is converted in the same way.
  const price = unitPrice / 100;
  return {
    ...sample.productType,
    handle: `${plan.familyHandle}-box-${plan.meals}-${plan.servings}`,
    productName: `${plan.meals} meals for ${plan.servings}`,
    price,
    oneOffPrice: price,
    recurringPrice: price,
    shippingPrice: shippingPrice / 100,
    id: plan.sku,
    country: customer.country,
    specs: { meals: plan.meals, size: plan.servings, recurrency: 1 },
    family: {
      ...sample.productType.family,
      handle: plan.familyHandle,
      name: plan.familyHandle,
      tags: familyTags(plan.type),
      country: customer.country,
    },
  };
};

/**
 * A customer without an editable delivery gets an empty object, so that spreading the result adds
 * no key at all instead of keys that are undefined.
 */
const describeNextDelivery = (customer: Customer) => {
  const next = findNextEditable(customer);
  if (!next) return {};
  // Keeps the calendar day only: a text starting with 2027-01-14 and going on with a time is cut
  // to 2027-01-14.
  const date = next.date.slice(0, 10);
  // The delivery that can be edited next serves as both the next and the next modifiable one, so
  // those pairs agree. The cut-off is parsed and written again to have it in UTC; a text that is
  // no date would throw here.
  return {
    nextDelivery: date,
    nextDeliveryWeek: next.week,
    nextDeliveryTime: `${deliveryWindow.from}-${deliveryWindow.to}`,
    nextCutoffDate: new Date(Date.parse(next.cutOff)).toISOString(),
    nextModifiableDeliveryDate: date,
    nextModifiableDeliveryWeek: next.week,
    weekWithLatestMenu: next.week,
  };
};

/**
 * Order matters: the sample comes first and each later field or spread overrides it. For customers
 * who are not new, the voucher condition is false, and spreading false adds nothing. Both isActive
 * and canceledAt follow plan.isCancelled, so they can't contradict each other; a running plan has
 * an empty text there, not null. Nested objects repeat the pattern, since a spread copies only one
 * level.
 */
export const describeSubscription = (customer: Customer, plan: Plan): CustomerSubscription => ({
  ...sample,
  id: plan.subscriptionId,
  customerPlanId: plan.id,
  isActive: !plan.isCancelled,
  firstBoxDelivered: customer.kind !== 'new',
  canceledAt: plan.isCancelled ? '2026-11-20T10:00:00Z' : '',
  deliveryWeekday: deliveryWindow.day,
  deliveryTime: `${deliveryWindow.from}-${deliveryWindow.to}`,
  ...describeNextDelivery(customer),
  ...(customer.kind === 'new' && {
    couponCode: 'WELCOME50',
    voucherInfo: {
      discount_value: 50,
      voucher_type: 'percentage',
      repetition_limit: 3,
      repetition_rate: 1,
      discount_type: 'product',
      limit_per_subscription: 1,
      limit_per_customer: 1,
      shipping_amount: 0,
      valid_from: sample.createdAt,
      valid_to: '2030-01-01T00:00:00Z',
      shipped_discounted_boxes: 0,
    },
  }),
  customer: {
    ...sample.customer,
    id: String(customer.number),
    email: customer.username,
    uuid: customer.id,
    firstName: customer.firstName,
    lastName: customer.lastName,
    locale: customer.locale,
  },
  product: { ...sample.product, sku: plan.sku, unitPrice: boxPrices(customer, plan.meals).unitPrice / 100 },
  productType: describeProductType(customer, plan),
  deliveryOption: { ...sample.deliveryOption, ...describeWindow(customer), country: customer.country },
  shippingAddress: describeAddress(customer),
  billingAddress: describeAddress(customer),
});

/**
 * Searches only the given customer's plans, and yields undefined if none has the id.
 */
const findPlan = (customer: Customer, subscriptionId: string) =>
  listPlans(customer).find((plan) => plan.subscriptionId === subscriptionId);

export const subscriptions = new Hono<SignedIn>()
  .get('/api/customers/me/subscriptions', (context) => {
    const customer = context.get('customer');
    const items = listPlans(customer).map((plan) => describeSubscription(customer, plan));
    // The list is not paged: take and skip are constants, and count and total both give the number
    // of plans.
    return context.json({ count: items.length, total: items.length, take: 10, skip: 0, items });
  })
  .get('/api/subscriptions/:id', (context) => {
    const customer = context.get('customer');
    const plan = findPlan(customer, context.req.param('id'));
    return plan
      ? context.json(describeSubscription(customer, plan))
      : context.json({ error: 'No such subscription' }, 404);
  })
  .get('/api/subscriptions/:id/delivery_dates/:week', (context) => {
    const customer = context.get('customer');
    const { id, week } = context.req.param();
    // The plan only decides whether the subscription exists; the delivery itself is found by
    // customer and week. An unknown plan stops the expression early, so both misses lead to the
    // same 404.
    const delivery = findPlan(customer, id) && findDelivery(customer, week);
    return delivery
      ? context.json(describeDelivery(customer, delivery))
      : context.json({ error: 'No delivery of this subscription in that week' }, 404);
  });
