import { gatewayControls } from '../../simulator/gateway/controls';
import { comeBackOpenings } from '../comeBackOpenings';
import { expect, test } from './test';

for (const { root, ...opening } of comeBackOpenings) {
  test(`${root} of ${opening.brand} is whole when the customer comes back after a bad start`, async ({ open }) => {
    const whole = await open(root, opening);
    const expected = whole.getTexts();
    const asked = gatewayControls.requests.length;
    await whole.leave(1000);
    // Nothing that is fresh is asked for again, but for deliveries: they may have changed on the website.
    const again = gatewayControls.requests.slice(asked).map(({ operation, path }) => operation ?? path);
    const expectedAgain = ['GetHomeDeliveries', '/otlp/traces'];
    if (root !== 'StoreStack') expect(again.filter((name) => !expectedAgain.includes(name))).toEqual([]);

    const recover = gatewayControls.fail('/', { status: 503 }, opening.customer);
    const phone = await open(root, opening);
    await phone.pass(20_000);
    recover();
    await phone.leave(1000);
    expect(phone.getTexts()).toEqual(expect.arrayContaining(expected));
    phone.faults.clear(); // The layer reports every failed request.
  });
}
