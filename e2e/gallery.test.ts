import { expect, findBarriers, test } from './test';

const accepted = [
  // The whole offer is a button, and so is the link on it.
  /^nested-interactive .*data-testid="card-benefits-store"/,
  // A step is known by its title; the number above it is told with its place in the row.
  /^label-content-name-mismatch gallery-ProgressTracker /,
];

for (const brand of ['tovalo', 'korvane']) {
  test(`every component is there for everybody in ${brand}`, async ({ page }) => {
    // It judges all components at once, which takes half a minute where other work is going on.
    test.slow();
    await page.goto(`/?gallery&brand=${brand}`);
    await expect(page.getByTestId('gallery-Tooltip')).toBeVisible();
    // Contrast is judged only where the page shows it: the whole gallery at once.
    await page.setViewportSize({ width: 390, height: 40_000 });
    expect(await findBarriers(page, 'html', accepted)).toEqual([]);
  });
}

test('a dialog takes the keyboard, closes with Escape and gives it back', async ({ page }) => {
  await page.goto('/?gallery=Dialog&brand=tovalo');
  const opener = page.getByRole('button', { name: 'Leave without saving' });
  await opener.press('Enter');

  const dialog = page.getByRole('dialog', { name: 'Discard your changes?' });
  await expect(page.getByTestId('dialog-title')).toBeFocused();
  expect(await findBarriers(page)).toEqual([]);
  for (let press = 0; press < 6; press++) {
    await page.keyboard.press('Tab');
    await expect(dialog.locator(':focus')).toHaveCount(1);
  }

  await page.keyboard.press('Escape');
  await expect(dialog).toBeHidden();
  await expect(opener).toBeFocused();
});

test('a drawer keeps what was chosen in it while it is closed', async ({ page }) => {
  await page.goto('/?gallery=Drawer&brand=korvane');
  const opener = page.getByRole('button', { name: 'Choose filters' });
  const vegan = page.getByRole('checkbox', { name: 'Vegan' });
  await opener.press('Enter');
  await vegan.press('Space');
  await expect(vegan).toBeChecked();
  expect(await findBarriers(page)).toEqual([]);

  await page.keyboard.press('Escape');
  await expect(vegan).toBeHidden();
  await expect(opener).toBeFocused();
  await opener.press('Enter');
  await expect(vegan).toBeChecked();
});

test('a dropdown is opened, walked through and answered from the keyboard', async ({ page }) => {
  await page.goto('/?gallery=Dropdown&brand=tovalo');
  await page.getByRole('button', { name: 'Delivery day' }).first().press('Enter');
  await expect(page.getByRole('radio', { name: 'Monday' })).toBeFocused();
  expect(await findBarriers(page)).toEqual([]);

  await page.keyboard.press('Tab');
  await expect(page.getByRole('radio', { name: 'Wednesday' })).toBeFocused();
  await page.keyboard.press('Space');
  await expect(page.getByRole('radio')).toHaveCount(0);
  await expect(page.getByRole('button', { name: 'Delivery day, Wednesday' }).first()).toBeFocused();
});

test('a nudge opens from a row whose own checkbox nobody can reach', async ({ page }) => {
  await page.goto('/?gallery=SubscribeAddOn&brand=tovalo');
  await page.getByRole('button', { name: 'Get it every week' }).last().click();
  const title = page.getByText('Never run out of it');
  await expect(title).toBeFocused();
  await expect(title).toBeInViewport();
  await page.keyboard.press('Escape');
  await expect(title).toBeHidden();
});
