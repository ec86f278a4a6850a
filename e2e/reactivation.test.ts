import { expect, findBarriers, test } from './test';

const LINK = 'account-settings/subscription-settings/reactivate';

test('a link brings a discount, which stays in sight while the home is scrolled', async ({ page }) => {
  const link = encodeURIComponent(`${LINK}?c=SAVE20`);
  await page.goto(`/?root=HomeStack&customer=readyToEatCancelled~link&link=${link}`);
  const follow = (code: string) =>
    page.evaluate((url) => window.simulator?.emit('executeDeeplink', { url }), `${LINK}?c=${code}`);
  await expect(page.getByText('$10.79/serving')).toBeVisible();
  expect(await findBarriers(page, '[data-testid=reactivation-banner-expanded]')).toEqual([]);

  const bar = page.getByTestId('reactivation-banner-collapsed');
  await expect(bar).toHaveCount(0);
  // On a small phone there is little else to scroll by.
  await page.getByTestId('reactivation-banner-expanded').hover();
  await page.mouse.wheel(0, 1000);
  await expect(bar).toContainText('Reactivate now to enjoy 20% off your next 3 boxes');

  await follow('COMEBACK30');
  await expect(page.getByText('30% off your next 2 boxes')).toBeVisible();
  expect(await findBarriers(page, '[data-testid=promo-code-swap-modal]')).toEqual([]);
  await page.getByRole('button', { name: 'Update my code' }).click();
  await expect(bar).toContainText('30%');
  const pages = await page.evaluate(() =>
    window.simulator?.events.filter(({ name }) => name === 'openReactivationWebview').map(({ argument }) => argument),
  );
  expect(pages).toEqual([
    { payload: expect.stringContaining('"SAVE20"') },
    { payload: expect.stringContaining('"COMEBACK30"') },
  ]);
});
