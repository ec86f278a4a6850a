import { Brand } from '../../bridge/brands';
import { remoteContent } from '../../simulator/host/remoteContent';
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

test('the menu of the cookbook leads to a place for links, and to the answers', async ({ open }) => {
  const phone = await open('SocialRecipeBridgeStack');
  await phone.press('Menu');
  await phone.press('menu-item-save-recipe-link');
  expect(phone.getTexts()).toContain('Save recipe link');

  await phone.press('Close');
  await phone.press('Menu');
  await phone.press(/^Find FAQs/);
  await phone.press('How do I remove a recipe?');
  expect(phone.getTexts().join()).toContain('In the confirmation drawer, tap Remove.');
});

test('a customer takes a skipped week back and finds its box', async ({ open }) => {
  const phone = await open('StoreStack', { customer: 'active~unskip-device' });
  await phone.press(/^Skipped week/);
  await phone.press('Unskip week');
  await phone.press('View cart');
  expect(phone.getTexts()).toEqual(expect.arrayContaining(['Your cart', 'Lemon Garlic Chicken', 'Continue']));
});

test('an order ends from a cart that has just opened', async ({ open }) => {
  const phone = await open('StoreStack', { customer: 'active~done' });
  await phone.press('Continue');
  await phone.press('cart-icon');
  await phone.press('All done!');
  expect(phone.host.events.map(({ name }) => name)).toContain('openPostMealSelectionFlow');
});

test('a customer reads what is new, and only then that the code of a link does not count', async ({ open }) => {
  const { steps, ...news } = remoteContent.new_app_onboarding as { steps: object[] };
  const slides = steps.map((step) => ({ ...step, image: 'https://pictures.example/news.webp' }));
  const phone = await open('HomeStack', {
    brand: Brand.korvane,
    customer: 'readyToEatCancelled~news',
    content: { new_app_onboarding: { ...news, steps: slides, isEnabled: true } },
  });
  const url = 'account-settings/subscription-settings/reactivate?c=NOPE';
  phone.host.emit('executeDeeplink', { url });
  await phone.pass(1000);
  expect(phone.getTexts()).toContain('Skip');

  await phone.press('Skip');
  expect(phone.getTexts()).toContain("Promo code isn't valid");
});

test('a link closes the drawer that would hide what it leads to', async ({ open }) => {
  const phone = await open('StoreStack', { customer: 'active~drawer-link' });
  await phone.press('Add');
  expect(phone.getTexts()).toContain('Make it your own!');
  phone.host.emit('executeDeeplink', { url: 'store?category=market' });
  await phone.pass(1000);
  expect(phone.getTexts()).toContain('Maple Granola');
});

test('whoever takes out one meal too many hears that one is due', async ({ open, platform }) => {
  const phone = await open('StoreStack', { customer: 'active~ear' });
  await phone.press('Add 1');
  if (platform === 'ios') expect(phone.said).toContain('2 in your box');
  await phone.press('Remove 1');
  await phone.press('Remove 1');
  expect(phone.said).toContain('Select 1 more meal');
  expect(phone.getTexts()).not.toContain('Order saved!');
});
