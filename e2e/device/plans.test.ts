import { getCart } from '../../simulator/gateway/cart/savedCarts';
import { getCustomer } from '../../simulator/gateway/customers';
import { findNextEditable } from '../../simulator/gateway/deliveries';
import { getMenu } from '../../simulator/gateway/menu/menu';
import { findPlanOwner, listPlans } from '../../simulator/gateway/plans';
import { expect, test } from './test';

const places = [
  ['store', '', []],
  ['cart', '', ['cart-icon']],
  ['cart that the host opened', 'Cart', []],
] as const;

for (const [place, initialRouteName, ways] of places) {
  test(`the ${place} goes on to the box of another plan as soon as the host names that`, async ({ open }) => {
    const customer = getCustomer(`twoPlans~${place}`);
    const week = findNextEditable(customer)?.week ?? '';
    const props = initialRouteName && { initialRouteName, [initialRouteName]: { deliveryId: week } };
    const phone = await open('StoreStack', { customer: customer.key, ...(props && { props }) });
    for (const way of ways) await phone.press(way);
    phone.slow('UpdateCart', 3000); // Each save is answered when the host has gone on.

    const [first, second] = listPlans(customer).map(({ id, subscriptionId }) => ({ planId: id, subscriptionId }));
    for (const plan of [first, second, first]) {
      phone.host.push('plan', plan ?? {});
      await phone.pass(5000);
      await phone.press('Add 1');
    }
    const stored = [first, second].map((plan) => {
      const owner = findPlanOwner(customer, plan?.planId ?? '') ?? customer;
      return getCart(owner, getMenu(owner, week)).lines[0]?.quantity;
    });
    expect(stored).toEqual([3, 2]);
  });
}

test('an open product goes on to what another plan offers as soon as the host names that', async ({ open }) => {
  const customer = getCustomer('twoPlans~product');
  const deliveryId = findNextEditable(customer)?.week ?? '';
  const ProductDetails = { deliveryId, productId: `lemon-garlic-chicken.${deliveryId}` };
  const props = { initialRouteName: 'ProductDetails', ProductDetails };
  const phone = await open('StoreStack', { customer: customer.key, props });

  const [, { id: planId = '', subscriptionId = '' } = {}] = listPlans(customer);
  phone.host.push('plan', { planId, subscriptionId });
  await phone.pass(5000);
  await phone.press('Ingredients');
  const eventLabel = `${deliveryId}|${subscriptionId}|lemon-garlic-chicken`;
  expect(phone.host.tracked.at(-1)?.argument).toMatchObject({ defaultParams: { eventLabel } });
});
