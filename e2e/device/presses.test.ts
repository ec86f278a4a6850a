import { expect, test } from './test';

test('a customer reads about a meal, customises another one and finds it in the cart', async ({ open }) => {
  const phone = await open('StoreStack', { customer: 'active~device' });
  await phone.press(/^Make it yours BESTSELLER Lemon Garlic Chicken/);
  await phone.press(/^Swap for Salmon/);
  expect(phone.getTexts()).toEqual(
    expect.arrayContaining(['Lemon Garlic Salmon', 'Ingredients', 'Yukon Gold Potatoes']),
  );

  await phone.press('Close product details');
  await phone.press('Add');
  expect(phone.getTexts()).toContain('Make it your own!');
  await phone.press('Truffle Fries');
  await phone.press('Add');
  expect(phone.getTexts()).toContain('Order saved!');

  await phone.press('cart-icon');
  expect(phone.getTexts()).toEqual(expect.arrayContaining(['Your cart', 'Seared Sirloin Steak', 'Truffle Fries']));
});

test('a customer reads a recipe of the cookbook', async ({ open }) => {
  const phone = await open('SocialRecipeBridgeStack');
  await phone.press(/^Recipe Lemon Garlic Chicken/);
  expect(phone.getTexts()).toEqual(expect.arrayContaining(['Ingredients', 'Chicken Breasts', 'Cooking steps']));
});
