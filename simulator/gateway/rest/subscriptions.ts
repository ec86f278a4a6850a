import { Hono } from 'hono';
import { boxPrices } from '../cart/box';
import type { Customer, SignedIn } from '../customers';
import { findDelivery, findNextEditable } from '../deliveries';
import { deliveryWindow } from '../deliveryWindow';
import { getMarket } from '../market';
import { listPlans, type Plan } from '../plans';
import { describeDelivery, familyTags } from './describeDelivery';

const CREATED = '2024-03-04T09:12:00Z';

const describeAddress = (customer: Customer) => {
  const { street, city, postcode, iso3, name } = getMarket(customer.country);
  return {
    firstName: customer.firstName,
    lastName: customer.lastName,
    address1: `12 ${street}`,
    address1Street: street,
    address1No: '12',
    address2: '',
    address2Comment: '',
    address2Comment2: null,
    company: null,
    city,
    postcode,
    phone: '555-0100',
    country: { iso2Code: customer.country, iso3Code: iso3, id: customer.country, name, link: null },
    region: null,
    isDefaultBilling: true,
    isDefaultShipping: true,
    isOffice: false,
    isUspAlternativeDeliveryPermission: false,
    uspAlternativeDeliveryComment: null,
    isBilling: true,
    pupLabelName: null,
    pupConsigneeStreet1: null,
    pupLabelStreet: null,
    pupZip: null,
    pupCity: null,
    pupApid: null,
    pupReference: null,
    createdAt: CREATED,
    updatedAt: CREATED,
    id: `${customer.number}1`,
    link: null,
    subscriptions: [],
  };
};

const describeProductType = (customer: Customer, plan: Plan) => {
  const price = boxPrices(customer, plan.meals).unitPrice / 100;
  return {
    isActive: true,
    handle: `${plan.familyHandle}-box-${plan.meals}-${plan.servings}`,
    legacyHandles: [],
    legacyIds: [],
    mealSwap: true,
    mealSwapDefaultChoice: ['chef-choice'],
    swappableMeals: ['main'],
    presetIsEnabled: true,
    productName: `${plan.meals} meals for ${plan.servings}`,
    price,
    oneOffPrice: price,
    recurringPrice: price,
    specialFee: 0,
    isPublic: true,
    isSubscribable: true,
    isAvailableForExtraMeals: true,
    sort: 10,
    shippingPrice: boxPrices(customer, plan.meals).shippingPrice / 100,
    id: plan.sku,
    createdAt: CREATED,
    updatedAt: CREATED,
    country: customer.country,
    default: true,
    specs: { meals: plan.meals, size: plan.servings, recurrency: 1 },
    family: {
      handle: plan.familyHandle,
      name: plan.familyHandle,
      headline: '',
      converts: null,
      tags: familyTags(plan.type),
      prefix: plan.sku.split('-')[1],
      isActive: true,
      showMobile: true,
      recipeFamily: 'regular',
      recipeWeek: null,
      compatible: [],
      promotes: [],
      sort: 10,
      id: plan.familyHandle,
      country: customer.country,
      createdAt: CREATED,
      updatedAt: CREATED,
    },
  };
};

const describeNextDelivery = (customer: Customer) => {
  const next = findNextEditable(customer);
  if (!next) return {};
  const date = next.date.slice(0, 10);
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

export const describeSubscription = (customer: Customer, plan: Plan) => ({
  id: plan.subscriptionId,
  customerPlanId: plan.id,
  isActive: !plan.isCancelled,
  isBlocked: false,
  firstBoxDelivered: customer.kind !== 'new',
  allowSelfReactivation: true,
  presetIsEnabled: true,
  isAutoConvertDisabled: false,
  canceledAt: plan.isCancelled ? '2026-11-20T10:00:00Z' : '',
  deliveryWeekday: deliveryWindow.day,
  deliveryInterval: 1,
  deliveryStart: '2024-03-13',
  deliveryTime: `${deliveryWindow.from}-${deliveryWindow.to}`,
  ...describeNextDelivery(customer),
  createdAt: CREATED,
  updatedAt: CREATED,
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
      valid_from: CREATED,
      valid_to: '2030-01-01T00:00:00Z',
      shipped_discounted_boxes: 0,
    },
  }),
  paymentGateway: 'adyen',
  paymentMethod: 'card',
  preset: 'DEFAULT',
  maintainedSku: null,
  maintainedDeliveryWeekday: null,
  maintainedDeliveryTime: null,
  maintainedDeliveryInterval: null,
  reactivationCount: 0,
  firstDeliveryDate: '2024-03-13',
  firstDeliveryWeek: '2024-W11',
  experiments: {},
  customer: {
    id: String(customer.number),
    email: customer.username,
    uuid: customer.id,
    firstName: customer.firstName,
    lastName: customer.lastName,
    locale: customer.locale,
    status: 'active',
    loyalty: { value: 12, label: 'Gold', oldDiff: 0, boxesUntilNextFreebie: 3, id: '1', link: null },
  },
  product: {
    sku: plan.sku,
    unitPrice: boxPrices(customer, plan.meals).unitPrice / 100,
    maintainedUnitPrice: 0,
    id: plan.sku,
    link: null,
  },
  productType: describeProductType(customer, plan),
  deliveryOption: {
    handle: deliveryWindow.handle(customer),
    deliveryDay: deliveryWindow.day,
    deliveryFrom: deliveryWindow.from,
    deliveryTo: deliveryWindow.to,
    deliveryName: deliveryWindow.name,
    type: 'standard',
    price: 0,
    priceInCents: 0,
    country: customer.country,
  },
  shippingAddress: describeAddress(customer),
  billingAddress: describeAddress(customer),
});

const findPlan = (customer: Customer, subscriptionId: string) =>
  listPlans(customer).find((plan) => plan.subscriptionId === subscriptionId);

export const subscriptions = new Hono<SignedIn>()
  .get('/api/customers/me/subscriptions', (context) => {
    const customer = context.get('customer');
    const items = listPlans(customer).map((plan) => describeSubscription(customer, plan));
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
    const delivery = findPlan(customer, id) && findDelivery(customer, week);
    return delivery
      ? context.json(describeDelivery(customer, delivery))
      : context.json({ error: 'No delivery of this subscription in that week' }, 404);
  });
