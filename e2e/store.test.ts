import type { Page } from '@playwright/test';
import { expect, failOnce, findScreenBarriers, test } from './test';

const open = (page: Page, customer: string) => page.goto(`/?root=StoreStack&customer=${customer}`);
const card = (page: Page, name: string) => page.getByTestId('product-card-container').filter({ hasText: name });
const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).first().click();

test('a Tovalo customer fills a box, whatever the gateway does in between', async ({ page, errors }) => {
  const customer = 'active~store-road';
  await failOnce(page, customer, 'GetStoreInitialData');
  await open(page, customer);
  await press(page, 'Refresh');
  const chicken = card(page, 'Lemon Garlic Chicken');
  await expect(chicken).toContainText('1 in your box');
  expect(await findScreenBarriers(page)).toEqual([]);

  await page.getByRole('tab', { name: 'Veggie' }).click();
  await expect(card(page, 'Creamy Mushroom Rigatoni')).toBeVisible();
  await expect(chicken).toBeHidden();
  await press(page, 'Poultry');
  await expect(page.getByRole('tab', { name: 'Veggie (0)' })).toBeVisible();
  await press(page, 'Clear Filters');
  await failOnce(page, customer, 'GetStoreProducts');
  await page.getByRole('tab', { name: 'Quick & Easy' }).click();
  await press(page, 'Refresh');
  await expect(card(page, 'Beef Tacos al Pastor')).toBeVisible();
  await page.getByRole('tab', { name: 'Dinners' }).click();

  await failOnce(page, customer, 'UpdateCart');
  await chicken.getByRole('button', { name: /^Add/ }).click();
  await expect(page.getByText('Changes not saved!').first()).toBeVisible();
  await expect(chicken).toContainText('1 in your box');
  await chicken.getByRole('button', { name: /^Add/ }).click();
  await expect(page.getByText('Order saved!').first()).toBeVisible();
  await page.reload();
  await expect(chicken).toContainText('2 in your box');
  await press(page, 'Continue');
  await expect(page.getByText('Shop add-ons')).toBeVisible();
  expect(errors.splice(0)).toHaveLength(3);
});

test('a Korvane customer counts meals, and goes on through add-ons and cart to the confirmation', async ({
  page,
  errors,
}) => {
  const customer = 'readyToEat~store-road';
  await open(page, customer);
  const steak = card(page, 'Seared Sirloin Steak');
  const count = (quantity: number) => steak.getByRole('group', { name: `${quantity} in your cart` });
  await expect(count(1)).toBeVisible();
  expect(await findScreenBarriers(page)).toEqual([]);

  await failOnce(page, customer, 'UpdateCart');
  await steak.getByRole('button', { name: 'Add.' }).click();
  await expect(page.getByText('Changes not saved!').first()).toBeVisible();
  await expect(count(1)).toBeVisible();
  expect(errors.splice(0)).toHaveLength(1);

  await steak.getByRole('button', { name: 'Remove.' }).click();
  await expect(page.getByRole('button', { name: 'Select 1 more meal' })).toBeDisabled();
  // Only the gateway's answer makes the box too small to leave.
  await expect(page.getByText('Order saved!').first()).toBeVisible();
  await page.mouse.wheel(0, -300);
  await press(page, 'Back Button');
  await page.getByRole('button', { name: 'Select 1 more meal' }).last().click();
  await steak.getByRole('button', { name: 'Add to your cart.' }).click();
  await page.getByRole('button', { name: 'Add', exact: true }).click();
  await press(page, 'Continue');
  await expect(page.getByText('Shop add-ons')).toBeVisible();
  await press(page, 'Review Order');
  await press(page, 'All done!');
  await expect(page.getByText('Order saved!')).toBeVisible();
});
