import { customerInfoMock, newCustomerInfoMock } from '@libs/network/data/customer/customerInfoMocks';
import { Hono } from 'hono';
import type { Customer, SignedIn } from '../customers';
import { listDeliveries } from '../deliveries';
import { listPlans, type Plan } from '../plans';
import { findMonday, weeksBetween } from '../weeks';
import { describeDelivery } from './describeDelivery';

const boxesReceived: Record<Customer['kind'], number> = {
  active: 12,
  cancelled: 27,
  programme: 5,
  sisterBrand: 8,
  new: 0,
};

const describeCustomer = (customer: Customer) => {
  const plans = listPlans(customer);
  return {
    ...(customer.kind === 'new' ? newCustomerInfoMock : customerInfoMock),
    id: String(customer.number),
    uuid: customer.id,
    firstName: customer.firstName,
    lastName: customer.lastName,
    email: customer.username,
    activeSubscriptionId: Number(customer.subscriptionId),
    freebiesNotSentCount: customer.kind === 'active' ? 3 : 0,
    subscriptionIds: plans.map(({ subscriptionId }) => Number(subscriptionId)),
    activeSubscriptionSkus: plans[0]?.sku,
    boxesReceived: boxesReceived[customer.kind],
    locale: customer.locale,
  };
};

const describePlan = (plan: Plan) => ({
  id: plan.id,
  planType: plan.type.toLowerCase(),
  subscriptionId: Number(plan.subscriptionId),
  sku: plan.sku,
});

export const customerRecords = new Hono<SignedIn>()
  .get('/api/customers/:id/info', (context) => {
    const customer = context.get('customer');
    const isOwn = ['me', customer.id, String(customer.number)].includes(context.req.param('id'));
    return isOwn ? context.json(describeCustomer(customer)) : context.json({ error: 'No such customer' }, 404);
  })
  .get('/api/customers/me/credit', (context) =>
    context.json({ creditLeft: context.get('customer').kind === 'new' ? 0 : 1250 }),
  )
  .get('/api/customers/me/deliveries', (context) => {
    const { rangeStart = '', rangeEnd = '' } = context.req.query();
    if (!findMonday(rangeStart) || !findMonday(rangeEnd)) {
      return context.json({ error: 'rangeStart and rangeEnd are weeks such as 2027-W02' }, 400);
    }
    const customer = context.get('customer');
    const size = Math.max(0, weeksBetween(rangeStart, rangeEnd) + 1);
    const items = listDeliveries(customer, rangeStart, size).map((delivery) => describeDelivery(customer, delivery));
    return context.json({ count: items.length, total: items.length, take: 10, skip: 0, items });
  })
  .get('/api/plans', (context) => context.json(listPlans(context.get('customer')).map(describePlan)))
  .get('/api/plans/:id', (context) => {
    const plan = listPlans(context.get('customer')).find(({ id }) => id === context.req.param('id'));
    return plan ? context.json(describePlan(plan)) : context.json({ error: 'No such plan' }, 404);
  });
