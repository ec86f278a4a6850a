import { gatewayControls } from '../../simulator/gateway/controls';
import { expect, test } from './test';

const NINE_DAYS = 9 * 24 * 3600_000;

test('a store that was left open for nine days goes on with the week that can change then', async ({ open }) => {
  const customer = 'active~nine-days';
  const phone = await open('StoreStack', { customer });
  const listDates = () => phone.getTexts().filter((text) => /^[A-Z][a-z]{2} \d\d$/.test(text));
  const [closing = ''] = listDates();

  gatewayControls.setClock(new Date(Date.now() + NINE_DAYS).toISOString(), customer);
  await phone.leave(NINE_DAYS);
  expect(listDates().length).toBeGreaterThan(3);
  expect(listDates()).not.toContain(closing);
  await phone.press('Add');
  await phone.press('Add');
  expect(phone.getTexts()).toContain('Order saved!');
});
