import { expect, findBarriers, test } from './test';

test('a customer with ready meals takes back a skipped week, and changes the meals of another', async ({ page }) => {
  await page.goto('/?root=HomeStack&customer=readyToEat~home');
  await expect(page.getByText('Welcome Rhea!')).toBeVisible();
  await expect(page.getByText('Orders', { exact: true })).toBeVisible();
  expect(await findBarriers(page)).toEqual([]);

  await page.getByRole('link', { name: '1 delivery changed due to holiday' }).click();
  await expect(page.getByText('Date updated - holiday')).toBeInViewport();

  const unskip = page.getByRole('button', { name: 'Unskip' });
  await unskip.click();
  await expect(unskip).toHaveCount(0);

  await page.getByRole('button', { name: 'Select meals' }).first().click();
  await expect(page.getByRole('button', { name: 'Add' }).first()).toBeVisible({ timeout: 15_000 });
});

test('a customer of the sister brand finds the way there', async ({ page }) => {
  await page.goto('/?root=HomeStack&customer=sisterBrand~home');
  await page.evaluate(() => localStorage.setItem('simulator:flags', JSON.stringify({ qlmb_rte_vms_flag: true })));
  await page.reload();
  await page.getByRole('tab', { name: /Supplements/ }).click();
  expect(await findBarriers(page)).toEqual([]);
  await page.getByRole('button', { name: 'Continue' }).click();
  const opened = await page.evaluate(() => window.simulator?.events.at(-1));
  expect(opened).toMatchObject({ name: 'openKorvaneFormWebview' });
  await page.getByRole('button', { name: 'Return to Korvane Meals' }).click();
  await expect(page.getByText('Welcome Simon!')).toBeVisible();
});
