import { expect, findBarriers, test } from './test';

// A browser that other work slows down takes its time with a store's first pictures.
const patient = { timeout: 20_000 };

for (const [customer, section] of [
  ['active', 'Ingredients'],
  ['readyToEat', 'Nutrition Values'],
] as const) {
  test(`the details of a product are there for everybody: ${customer}`, async ({ page }) => {
    test.slow();
    await page.goto(`/?root=StoreStack&customer=${customer}~details`);
    await page.getByText('Creamy Mushroom Rigatoni').first().click(patient);
    await expect(page.getByRole('button', { name: section })).toHaveAttribute('aria-expanded', 'true', patient);
    expect(await findBarriers(page)).toEqual([]);
  });
}

test('a customer swaps a meal, and finds the card and the box changed', async ({ page }) => {
  test.slow();
  await page.goto('/?root=StoreStack&customer=active~swap');
  await page.getByText('Lemon Garlic Chicken').first().click(patient);
  await page.getByText('Swap for Salmon').click(patient);
  await expect(page.getByRole('heading', { name: 'Lemon Garlic Salmon' }).last()).toBeVisible();
  await page.getByTestId('back-button').click();
  await page.reload();
  await expect(page.getByText('Lemon Garlic Salmon').first()).toBeVisible(patient);
});
