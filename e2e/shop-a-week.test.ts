import type { Locator, Page } from '@playwright/test';
import { expect, failOnce, findBarriers, findScreenBarriers, test } from './test';

const card = (page: Page, name: string) => page.getByTestId('product-card-container').filter({ hasText: name });
const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true }).first().click();

/** A meal that goes with others, or comes in several ways, asks which before it goes into the box. */
const choose = async (page: Page, meal: Locator) => {
  await meal.getByRole('button', { name: /^Add( to your cart\.)?$/ }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Add', exact: true }).click();
};

const findEdges = async (element: Locator) => {
  const { x, width } = (await element.boundingBox()) ?? { x: Number.NaN, width: Number.NaN };
  return { left: x, right: x + width };
};

/** Minus and plus stand equally far from the card's edges, whatever is there for ears alone. */
const expectEvenFoot = async (meal: Locator) => {
  const whole = await findEdges(meal);
  const minus = await findEdges(meal.getByRole('button', { name: /^Remove(?! from your Fav)/ }));
  const plus = await findEdges(meal.getByRole('button', { name: /^Add 1$/ }));
  expect(minus.left - whole.left).toBeCloseTo(whole.right - plus.right);
};

const expectNoBarriers = async (page: Page) => expect(await findScreenBarriers(page)).toEqual([]);
const expectNoBarriersInDialog = async (page: Page) => expect(await findBarriers(page, '[role=dialog]')).toEqual([]);

/** Only the gateway's answer makes the box too small to leave. */
const removeFromBox = async (page: Page, meal: Locator) => {
  const answer = page.waitForResponse((response) => response.request().postData()?.includes('UpdateCart') ?? false);
  await meal.getByRole('button', { name: /^Remove(?! from your Fav)/ }).click();
  await (await answer).finished();
};

const expectEvent = (page: Page, name: string, payload: string) =>
  expect
    .poll(() => page.evaluate((event) => window.simulator?.events.filter((sent) => sent.name === event), name))
    .toContainEqual({ name, argument: { payload: expect.stringContaining(payload) } });

// Each goes through the whole shop, as a customer does.
test.beforeEach(() => test.slow());

test('a Tovalo customer shops a week, and finds all of it again', async ({ page, errors }) => {
  const customer = 'active~week';
  await failOnce(page, customer, 'GetStoreInitialData');
  await page.goto(`/?root=StoreStack&customer=${customer}`);
  await press(page, 'Refresh');
  await expect(card(page, 'Lemon Garlic Chicken')).toContainText('1 in your box');
  await expectEvenFoot(card(page, 'Lemon Garlic Chicken'));
  await expectNoBarriers(page);

  await press(page, 'Open filters');
  const filters = page.getByTestId('drawer-scrollview');
  await filters.getByRole('button', { name: 'Seafood' }).click();
  await press(page, 'Apply');
  await expect(card(page, 'Lemon Garlic Chicken')).toBeHidden();
  const shrimp = card(page, 'Firecracker Shrimp Bowls');
  await failOnce(page, customer, 'UpdateCart');
  await choose(page, shrimp);
  await expect(page.getByText('Changes not saved!').first()).toBeVisible();
  await choose(page, shrimp);
  await expect(shrimp).toContainText('1 in your box');
  await page.getByRole('button', { name: 'Seafood', pressed: true }).click();

  await page.getByText('Lemon Garlic Chicken').first().click();
  await page.getByText('Swap for Salmon').click();
  await expect(page.getByRole('heading', { name: 'Lemon Garlic Salmon' }).last()).toBeVisible();
  await expectNoBarriers(page);
  await page.getByTestId('back-button').click();

  for (const name of ['Beef Tacos al Pastor', 'Creamy Mushroom Rigatoni']) {
    await card(page, name)
      .getByRole('button', { name: /^Remove/ })
      .click();
  }
  await page.mouse.wheel(0, -300);
  // Too small is a box once the gateway has said so.
  await expect(page.getByTestId('primary-cta').last()).toHaveText(/1 more meal/);
  await press(page, /^Week Wed/);
  const question = page.getByRole('dialog', { name: "Your order isn't ready yet!" });
  await expectNoBarriersInDialog(page);
  await question.getByRole('button', { name: 'Select 1 more meal' }).click();
  await choose(page, card(page, 'Creamy Mushroom Rigatoni'));
  await expect(card(page, 'Creamy Mushroom Rigatoni')).toContainText('1 in your box');

  await press(page, 'Cart');
  const cart = page.getByTestId('cart-screen');
  await expect(cart.getByText('3 Meals for 2 people')).toBeVisible();
  await expectNoBarriers(page);
  await cart.getByTestId('primary-cta').click();

  await press(page, 'Drinks');
  await expect(page.getByText('Berry Smoothies')).toBeVisible();
  await press(page, 'Subscribe to this item');
  await expectNoBarriersInDialog(page);
  await press(page, 'Subscribe');
  await expect(page.getByRole('button', { name: 'Subscribed to 1 per box' })).toBeVisible();
  await expectNoBarriers(page);
  await press(page, 'All done!');
  await expectEvent(page, 'openPostMealSelectionFlow', 'MealKitDone');

  await page.reload();
  await press(page, 'Cart');
  for (const name of [
    'Lemon Garlic Salmon',
    'Firecracker Shrimp Bowls',
    'Creamy Mushroom Rigatoni',
    'Berry Smoothies',
  ]) {
    await expect(cart.getByRole('button', { name, exact: true })).toBeVisible();
  }
  await expect(cart.getByText('3 Meals for 2 people')).toBeVisible();
  expect(errors.splice(0)).toHaveLength(2);
});

test('a Korvane customer shops a week, and finds all of it again', async ({ page, errors }) => {
  const customer = 'readyToEat~week';
  // A press on a button that lies under Android's bar would reach the bar.
  await page.goto(`/?root=StoreStack&customer=${customer}&edges=android`);
  const steak = card(page, 'Seared Sirloin Steak');
  const count = (quantity: number) => steak.getByRole('group', { name: `${quantity} in your cart` });
  await expect(count(1)).toBeVisible();
  await expectNoBarriers(page);

  await page.getByText('Seared Sirloin Steak').first().click();
  await expect(page.getByRole('button', { name: 'Nutrition Values' })).toHaveAttribute('aria-expanded', 'true');
  await expectNoBarriers(page);
  await page.getByTestId('back-button').last().click();

  await removeFromBox(page, steak);
  await expect(page.getByTestId('primary-cta').filter({ hasText: 'Select 1 more meal' })).toBeDisabled();
  await page.mouse.wheel(0, -300);
  await press(page, 'Go back');
  await page.getByRole('dialog').getByRole('button', { name: 'Select 1 more meal' }).click();
  // The gateway never took the box that was too small: it still has the steak, though this request fails.
  await failOnce(page, customer, 'UpdateCart');
  await choose(page, steak);
  await expect(count(1)).toBeVisible();

  await press(page, 'Continue');
  await press(page, 'Drinks');
  await expect(page.getByText('Berry Smoothies')).toBeVisible();
  await press(page, 'Subscribe to this item');
  await expectNoBarriersInDialog(page);
  await press(page, 'Subscribe');
  await expect(page.getByRole('button', { name: 'Subscribed to 1 per box' })).toBeVisible();
  await expectNoBarriers(page);
  await press(page, 'Review Order');
  await expect(page.getByTestId('average-nutrition-info')).toBeVisible();
  await expectNoBarriers(page);
  await press(page, 'All done!');
  await expect(page.getByTestId('order-confirmation-screen')).toContainText('Berry Smoothies');
  await expectNoBarriers(page);
  await page.getByTestId('order-confirmation-ok-button').click();
  await expectEvent(page, 'openPostMealSelectionFlow', 'ReadyToEatDone');

  await page.reload();
  await expect(count(1)).toBeVisible();
  await press(page, 'Cart');
  await expect(page.getByTestId('cart-screen').getByRole('button', { name: 'Berry Smoothies' })).toBeVisible();
  expect(errors.splice(0)).toHaveLength(1);
});
