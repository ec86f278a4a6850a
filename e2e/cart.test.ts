import type { Page } from '@playwright/test';
import { expect, failOnce, findBarriers, test } from './test';

interface SimulatedHost {
  chooseAnswer: (event: string, name: string) => void;
  events: { name: string; argument?: { payload?: string } }[];
}

const open = async (page: Page, customer: string, brand: string) => {
  await page.goto(`/?root=StoreStack&customer=${customer}~cart&brand=${brand}`);
  await page.getByRole('button', { name: 'Cart', exact: true }).click();
  await expect(page.getByTestId('price-row-total')).toBeVisible();
};

/** The screens below stay in the page, and have such a button too. */
const goOn = (page: Page) => page.getByTestId('cart-screen').getByTestId('primary-cta').click();

// The whole road takes longer than one look where other work is going on.
test.beforeEach(() => test.slow());

test('a customer sees what the week costs, changes it and goes on to the add-ons', async ({ page, errors }) => {
  await open(page, 'active', 'tovalo');
  const total = page.getByTestId('price-row-total').getByTestId('price');
  const first = await total.innerText();
  expect(await findBarriers(page)).toEqual([]);

  const chicken = page.getByTestId(/^product-item-lemon-garlic-chicken/);
  await chicken.getByRole('button', { name: 'Add 1' }).click();
  await expect(chicken.getByText('4 serv.')).toBeVisible();
  await expect(page.getByText('4 Meals for 2 people')).toBeVisible();
  await expect(total).not.toHaveText(first);

  await failOnce(page, 'active~cart', 'UpdateCart');
  await page.getByRole('button', { name: 'Add Garlic Bread' }).click();
  await expect(page.getByText('Changes not saved!').first()).toBeVisible();
  await page.getByRole('button', { name: 'Add Garlic Bread' }).click();
  await expect(page.getByTestId(/^product-item-garlic-bread/)).toBeVisible();
  await expect(page.getByText('2 Add-ons')).toBeVisible();

  await page.evaluate(() => {
    const { simulator } = window as unknown as { simulator: SimulatedHost };
    simulator.chooseAnswer('openEditDeliveryDrawer', 'rescheduled');
  });
  await page.getByRole('button', { name: /^Delivery, Wednesday/ }).click();
  await expect(page.getByText('Your delivery has been successfully changed')).toBeVisible();
  await expect(page.getByRole('button', { name: /^Delivery, Thursday/ })).toBeVisible();

  await goOn(page);
  await expect(page.getByText('Shop add-ons')).toBeVisible();
  expect(errors.splice(0)).toHaveLength(1);
});

test('a customer of ready meals confirms the order and leaves', async ({ page }) => {
  await open(page, 'readyToEat', 'korvane');
  await expect(page.getByTestId('average-nutrition-info')).toBeVisible();
  await goOn(page);
  await page.getByText('Review Order').click();
  await goOn(page);
  await expect(page.getByTestId('order-confirmation-screen')).toBeVisible();
  expect(await findBarriers(page)).toEqual([]);

  await page.getByTestId('order-confirmation-ok-button').click();
  await expect(page.getByTestId('order-confirmation-screen')).toBeHidden();
  const events = await page.evaluate(() => (window as unknown as { simulator: SimulatedHost }).simulator.events);
  expect(events).toContainEqual({
    name: 'openPostMealSelectionFlow',
    argument: { payload: expect.stringContaining('ReadyToEatDone') },
  });
});
