import { expect, test } from './test';

/** Of the meals in the box, in their order. */
const getQuantities = (texts: string[]) => texts.filter((text) => text.endsWith(' in your box')).join();

test('a meal whose save takes seconds is there when the customer comes back to its week', async ({ open }) => {
  const phone = await open('StoreStack', { customer: 'active~late-week' });
  phone.slow('UpdateCart', 5000);
  await phone.press('Add 1');
  await phone.press(/^Week /);
  expect(getQuantities(phone.getTexts())).toBe('1 in your box,1 in your box,1 in your box');
  await phone.press(/^Week /);
  expect(getQuantities(phone.getTexts())).toBe('2 in your box,1 in your box,1 in your box');

  await phone.leave(10_000);
  expect(getQuantities(phone.getTexts())).toBe('2 in your box,1 in your box,1 in your box');
  phone.slow('UpdateCart', 0);
  await phone.press('Add 1');
  expect(phone.getTexts()).toContain('Order saved!');
  expect(getQuantities(phone.getTexts())).toBe('3 in your box,1 in your box,1 in your box');
});

test('a save that the phone has given up on counts as soon as the gateway has it', async ({ open }) => {
  const phone = await open('StoreStack', { customer: 'active~late-save' });
  phone.slow('UpdateCart', 20_000);
  await phone.press('Add 1');
  await phone.pass(9000);
  expect(phone.getTexts()).toContain('Order saved!');
  expect(phone.getTexts()).not.toContain('Changes not saved!');
  expect(getQuantities(phone.getTexts())).toBe('2 in your box,1 in your box,1 in your box');
});
