import { expect, failOnce, test } from './test';

test('a customer sees what the week costs, and changes it', async ({ page, errors }) => {
  test.slow();
  const customer = 'active~cart';
  await page.goto(`/?root=StoreStack&customer=${customer}`);
  await page.getByRole('button', { name: 'Cart', exact: true }).click();
  const total = page.getByTestId('price-row-total').getByTestId('price');
  const first = await total.innerText();

  const chicken = page.getByTestId(/^product-item-lemon-garlic-chicken/);
  await chicken.getByRole('button', { name: 'Add 1' }).click();
  await expect(chicken.getByText('4 serv.')).toBeVisible();
  await expect(page.getByText('4 Meals for 2 people')).toBeVisible();
  await expect(total).not.toHaveText(first);

  await failOnce(page, customer, 'UpdateCart');
  await page.getByRole('button', { name: 'Add Garlic Bread' }).click();
  await expect(page.getByText('Changes not saved!').first()).toBeVisible();
  await page.getByRole('button', { name: 'Add Garlic Bread' }).click();
  await expect(page.getByTestId(/^product-item-garlic-bread/)).toBeVisible();
  await expect(page.getByText('2 Add-ons')).toBeVisible();

  await page.evaluate(() => window.simulator?.chooseAnswer('openEditDeliveryDrawer', 'rescheduled'));
  await page.getByRole('button', { name: /^Delivery, Wednesday/ }).click();
  await expect(page.getByText('Your delivery has been successfully changed')).toBeVisible();
  await expect(page.getByRole('button', { name: /^Delivery, Thursday/ })).toBeVisible();
  expect(errors.splice(0)).toHaveLength(1);
});
