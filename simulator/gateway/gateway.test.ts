import { SystemCountry } from '@bridge/countries';
import { issueAuth } from '../cast';
import { gatewayControls } from './controls';
import { writeLocalTime } from './market';
import { ask, send } from './testClient';

beforeEach(() => {
  gatewayControls.reset();
});

describe('requests', () => {
  it('need a valid token, and are known by path', async () => {
    const { access_token } = issueAuth('active', { age: 4000 });
    const expired = { headers: { Authorization: `Bearer ${access_token}` } };
    expect((await send('/api/plans')).status).toBe(401);
    expect((await send('/api/plans', undefined, expired)).status).toBe(401);
    const bare = { headers: { Authorization: issueAuth('active').access_token } };
    expect((await send('/api/plans', undefined, bare)).status).toBe(401);
    expect((await send('/graphql', undefined, { method: 'POST', body: '{}' })).status).toBe(401);
    expect((await send('/api/plans', 'active')).status).toBe(200);
    expect((await send('/api/plan', 'active')).status).toBe(404);
  });

  it.each(['{broken', 'null', ''])('are refused with the body "%s"', async (body) => {
    expect((await send('/graphql', 'active', { method: 'POST', body })).status).toBe(400);
  });

  it('are recorded without their secrets', async () => {
    await send('/api/plans?country=US', 'active', { headers: { 'X-Request-Id': '1' } });
    await ask('query Who($me: Boolean) { customer { id @include(if: $me) legacyCustomerId } }', { me: true }, 'new');
    expect(gatewayControls.requests).toEqual([
      expect.objectContaining({
        customer: 'active',
        path: '/api/plans',
        query: { country: 'US' },
        headers: { 'x-request-id': '1' },
      }),
      expect.objectContaining({ customer: 'new', operation: 'Who', body: { me: true } }),
    ]);
    expect(JSON.stringify(gatewayControls.requests)).not.toContain('simulated.');
  });

  it('pass the preflight of a browser', async () => {
    const headers = { Origin: 'http://localhost', 'Access-Control-Request-Headers': 'x-request-id,authorization' };
    const response = await send('/graphql', undefined, { method: 'OPTIONS', headers });
    expect(response.status).toBe(204);
    expect(response.headers.get('access-control-allow-headers')).toContain('x-request-id');
  });
});

describe('faults', () => {
  const statusOf = async (path: string, customer: string) => (await send(path, customer)).status;

  it('meet the customer, path or operation that they name, as often as they say', async () => {
    gatewayControls.failOnce('/api/plans', 401, 'active');
    expect(await statusOf('/api/plans', 'new')).toBe(200);
    expect(await statusOf('/api/customers/me/info', 'active')).toBe(200);
    expect(await statusOf('/api/plans', 'active')).toBe(401);
    expect(await statusOf('/api/plans', 'active')).toBe(200);

    const recover = gatewayControls.fail('Who', { graphqlError: 'Out of order' });
    expect((await ask('query Who { customer { id } }', {})).errors).toEqual([{ message: 'Out of order' }]);
    recover();
    expect((await ask('query Who { customer { id } }', {})).errors).toBeUndefined();

    gatewayControls.fail('/api/plans', { drop: true });
    await expect(send('/api/plans', 'active')).rejects.toThrow('Network request failed');
  });

  it('let answers overtake each other', async () => {
    const order: string[] = [];
    const release = gatewayControls.hold('/api/plans');
    const first = statusOf('/api/plans', 'active').then(() => order.push('first'));
    await statusOf('/api/plans', 'active').then(() => order.push('second'));
    release();
    await first;
    expect(order).toEqual(['second', 'first']);
  });

  it('are set, listed and cleared over HTTP, and refused when misspelt', async () => {
    const put = (rule: object) => send('/simulator/faults', undefined, { method: 'PUT', body: JSON.stringify(rule) });
    expect((await put({ match: '/api/plans', fault: { stauts: 500 } })).status).toBe(400);
    expect((await put({ match: '/api/plans', fault: { status: 500 }, customer: 'nobody' })).status).toBe(400);
    const { id } = await (await put({ match: '/api/plans', fault: { status: 503 } })).json();
    expect(await statusOf('/api/plans', 'active')).toBe(503);
    expect(await (await send('/simulator/faults')).json()).toEqual([
      expect.objectContaining({ id, match: '/api/plans' }),
    ]);
    await send(`/simulator/faults/${id}`, undefined, { method: 'DELETE' });
    expect(await statusOf('/api/plans', 'active')).toBe(200);
  });
});

it('prices a cart: rows in the units that the cart expects, and a total that they add up to', async () => {
  const products = [
    { handle: 'US-CBT-3-2-0' },
    { handle: 'US-CHARGE-0-0-0', quantityPerCourse: [{ index: 4, quantity: 2 }] },
    { handle: 'ADDON-garlic-bread', quantityPerCourse: [{ index: '528', quantity: 3 }] },
  ];
  const body = JSON.stringify({ products });
  const response = await send('/v1/carts/2027-W02/price', 'active', { method: 'POST', body });
  const price = await response.json();
  const [box, meals, addon] = price.products;
  expect(box.unitPrice).toBe(68.94);
  expect(meals.charges).toEqual([{ reason: 'premium', amount: 1598, entity_id: 'seared-sirloin-steak' }]);
  expect(addon.charges).toEqual([{ reason: 'addon', amount: 1497, entity_id: 'garlic-bread' }]);
  expect(price.subTotal).toBeCloseTo(68.94 + 2 * 15.98 + 14.97);
  expect(box).toMatchObject({ couponCode: 'THANKYOU', couponMoneyValue: 6.89 });
  expect(addon).toMatchObject({ couponMoneyValue: 14.97, benefitInfos: [{ applicableTo: 'freeAddons' }] });
  expect(price.discountAmount).toBeCloseTo(6.89 + 14.97 + price.shippingDiscountAmount);
  expect(price.grandTotal).toBeCloseTo(price.subTotal + price.taxAmount + price.shippingAmount - price.discountAmount);
});

it('takes spans from anybody and shows them', async () => {
  const span = {
    name: 'GET customer.info',
    startTimeUnixNano: '1798779820000000000',
    endTimeUnixNano: '1798779820120000000',
    attributes: [{ key: 'span.key', value: { stringValue: 'fetch' } }],
  };
  const body = JSON.stringify({ resourceSpans: [{ scopeSpans: [{ spans: [span] }] }] });
  expect((await send('/otlp/traces', undefined, { method: 'POST', body })).status).toBe(200);
  expect(await (await send('/simulator/spans')).json()).toEqual([
    expect.objectContaining({ name: 'GET customer.info', milliseconds: 120, attributes: { 'span.key': 'fetch' } }),
  ]);
});

it('keeps summer time, in the north and in the south', () => {
  expect(writeLocalTime(SystemCountry.US, '2027-01-08', '23:59:59')).toBe('2027-01-08T23:59:59-0500');
  expect(writeLocalTime(SystemCountry.US, '2027-07-09', '23:59:59')).toBe('2027-07-09T23:59:59-0400');
  expect(writeLocalTime(SystemCountry.AU, '2027-01-08', '23:59:59')).toBe('2027-01-08T23:59:59+1100');
});
