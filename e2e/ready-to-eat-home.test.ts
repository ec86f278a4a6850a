import { expect, failOnce, findBarriers, test } from './test';

test('a customer with ready meals moves, skips and takes back deliveries', async ({ page, errors }) => {
  const customer = 'readyToEat~home';
  await failOnce(page, customer, 'GetHomeDeliveries');
  await page.goto(`/?root=HomeStack&customer=${customer}`);
  await expect(page.getByText('Welcome Rhea!')).toBeVisible();
  await page.getByRole('button', { name: 'Refresh' }).click();
  await expect(page.getByText('Orders', { exact: true })).toBeVisible();
  expect(await findBarriers(page)).toEqual([]);
  await page.getByRole('link', { name: '1 delivery changed due to holiday' }).click();
  await expect(page.getByText('Date updated - holiday')).toBeInViewport();

  const editable = page
    .getByTestId(/^delivery-\d/)
    .filter({ has: page.getByRole('button', { name: 'Edit delivery' }) });
  const delivery = page.getByTestId(`${await editable.first().getAttribute('data-testid')}`);
  const edit = async (answer: string) => {
    await page.evaluate((name) => window.simulator?.chooseAnswer('openEditDeliveryMainDrawer', name), answer);
    await delivery.getByRole('button', { name: 'Edit delivery' }).click();
  };
  await edit('rescheduled');
  await expect(delivery).toContainText(/thu/i);
  await edit('skipped');
  await delivery.getByRole('button', { name: 'Unskip', exact: true }).click();

  await delivery.getByRole('button', { name: 'Select meals' }).click();
  await expect(page.getByRole('button', { name: 'Add' }).first()).toBeVisible();
  expect(errors.splice(0)).toHaveLength(1);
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
