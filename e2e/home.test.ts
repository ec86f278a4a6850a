import type { Page } from '@playwright/test';
import { expect, findScreenBarriers, test } from './test';

const readEvents = (page: Page, event: string) =>
  page.evaluate((name) => window.simulator?.events.filter((sent) => sent.name === name).length, event);

test('a customer goes from the home to the store, and on to a promotion', async ({ page }) => {
  await page.goto('/?root=HomeStack&customer=active~home');
  await expect(page.getByText('LoyaltyRewardBanner')).toBeVisible();
  expect(await findScreenBarriers(page)).toEqual([]);
  expect(await readEvents(page, 'updateNavbarVisibility')).toBe(0);

  await page.evaluate(() => window.simulator?.emit('executeDeeplink', { url: 'store' }));
  await expect(page.getByText('Lemon Garlic Chicken')).toBeVisible({ timeout: 15_000 });
  expect(await readEvents(page, 'updateNavbarVisibility')).toBe(1);

  const card = page.getByTestId('merchandising-widget').filter({ visible: true });
  await page.getByText('Lemon Garlic Chicken').hover();
  await expect(async () => {
    await page.mouse.wheel(0, 400);
    await expect(card).toBeInViewport({ timeout: 200 });
  }).toPass();
  await card.click();
  await page.getByRole('button', { name: 'Go back' }).click();
  await expect(card).toBeVisible();
});

test('what is new in the app is shown once', async ({ page }) => {
  await page.goto('/?root=HomeStack&customer=active~news');
  await expect(page.getByText('For you')).toBeVisible();
  await page.evaluate(() => {
    const news = { ...(window.simulator?.content.new_app_onboarding as object), isEnabled: true };
    localStorage.setItem('simulator:content', JSON.stringify({ new_app_onboarding: news }));
  });

  await page.reload();
  await expect(page.getByText('Your Tovalo app just got better.')).toBeVisible();
  expect(await findScreenBarriers(page)).toEqual([]);
  for (let slide = 1; slide < 4; slide += 1) await page.getByRole('button', { name: 'Next' }).click();
  await page.getByRole('button', { name: 'Explore now' }).click();
  await expect(page.getByTestId('app-onboarding-header')).toHaveCount(0);

  await page.reload();
  await expect(page.getByText('For you')).toBeVisible();
  await expect(page.getByTestId('app-onboarding-header')).toHaveCount(0);
});
