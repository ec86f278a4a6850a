import type { Page } from '@playwright/test';
import { deliveryWeekOf, shiftWeek } from '../simulator/gateway/weeks';
import { expect, failOnce, findBarriers, test } from './test';

const open = (page: Page, customer: string, selectedWeek?: string) =>
  page.goto(`/?root=StoreStack&customer=${customer}&props=${JSON.stringify({ Storefront: { selectedWeek } })}`);
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });
const card = (page: Page, name: string) => page.getByTestId('product-card-container').filter({ hasText: name });

test('filters narrow the menu down, and those that were used come first', async ({ page, errors }) => {
  const customer = 'active~filters';
  await open(page, customer);
  await expect(card(page, 'Lemon Garlic Chicken')).toBeVisible();
  await button(page, 'Open filters').click();
  const drawer = page.getByTestId('drawer-scrollview');
  await drawer.getByRole('button', { name: 'Seafood' }).click();
  await expect(card(page, 'Lemon Garlic Chicken')).toBeHidden();
  await failOnce(page, customer, 'GetStoreProducts');
  const quick = drawer.getByRole('button', { name: 'Quick', exact: true });
  await quick.click();
  await expect(quick).toHaveAttribute('aria-pressed', 'true');
  await button(page, 'Apply').click();

  await button(page, 'Refresh').click();
  await expect(card(page, 'Firecracker Shrimp Bowls')).toBeVisible();
  const chosen = page.getByRole('button', { pressed: true });
  await expect(chosen).toHaveText(['Quick', 'Seafood']);
  await chosen.last().click();
  await chosen.click();
  await expect(card(page, 'Lemon Garlic Chicken')).toBeVisible();
  expect(errors.splice(0)).toHaveLength(1);
});

test('nobody leaves a box that is too small unawares', async ({ page, errors }) => {
  const customer = 'active~discard';
  await open(page, customer);
  const chicken = card(page, 'Lemon Garlic Chicken');
  const selectedWeek = button(page, /^Selected week/);
  const firstWeek = String(await selectedWeek.getAttribute('aria-label'));
  await expect(chicken).toContainText('1 in your box');
  // What the smaller box would cost remains unknown; that it is too small does not.
  await failOnce(page, customer, 'GetCartForSelectedWeek');
  await chicken.getByRole('button', { name: /^Remove/ }).click();
  await expect(button(page, 'Select 1 more meal')).toBeDisabled();

  const question = page.getByRole('dialog', { name: "Your order isn't ready yet!" });
  await button(page, /^Week Wed/)
    .first()
    .click();
  expect(await findBarriers(page, '[role=dialog]')).toEqual([]);
  await question.getByRole('button', { name: 'Select 1 more meal' }).click();
  await expect(question).toBeHidden();
  await page.evaluate(() => window.simulator?.push('navigationBar', { lastShowRequestTimestamp: Date.now() }));
  await question.getByRole('button', { name: 'Discard changes' }).click();
  await expect(chicken).toContainText('1 in your box');

  await button(page, /^Week Wed/)
    .first()
    .click();
  await expect(selectedWeek).not.toHaveAccessibleName(firstWeek);
  await expect(question).toBeHidden();
  expect(errors.splice(0)).toHaveLength(1);
});

for (const customer of ['active~unskip', 'readyToEat~unskip']) {
  test(`${customer} takes a skipped week back, at the second attempt`, async ({ page, errors }) => {
    const week = shiftWeek(deliveryWeekOf(new Date()), 3);
    await page.request.put(`/simulator/deliveries/${week}`, { data: { customer, state: 'PAUSED' } });
    await open(page, customer, week);
    await failOnce(page, customer, 'GetUpdatedDeliveries');
    await button(page, 'Unskip week').click();
    await expect(page.getByText('Something went wrong. Please try again later.')).toBeVisible();
    await button(page, 'Unskip week').click();
    await expect(page.getByText(/^Sweet! You unskipped your \w+ \d+ delivery\.$/)).toBeVisible();
    expect(await findBarriers(page, '[role=dialog]')).toEqual([]);

    await button(page, 'Keep shopping').click();
    await expect(button(page, 'Continue')).toBeEnabled();
    await expect(
      card(page, 'Lemon Garlic Chicken')
        .getByRole('button', { name: /^(Add|Remove)/ })
        .first(),
    ).toBeVisible();
    expect(errors.splice(0)).toHaveLength(1);
  });
}
