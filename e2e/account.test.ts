import { expect, findBarriers, test } from './test';

test('a customer joins the loyalty programme, and the host closes it', async ({ page }) => {
  await page.goto('/?root=LoyaltyProgramStack&customer=new~joins');
  await expect(page.getByRole('heading', { name: 'Free shipping' })).toBeVisible();
  expect(await findBarriers(page)).toEqual([]);

  await page.getByRole('link', { name: 'Terms' }).click();
  const terms = page.frameLocator('iframe');
  await expect(terms.getByRole('heading', { name: 'www.tovalo.example' })).toBeVisible();
  await page.getByRole('button', { name: 'Close' }).last().click();
  await page.getByRole('button', { name: 'Join Tovalo Rewards' }).click();
  await expect(page.getByText('Welcome to Tovalo Rewards!')).toBeVisible();
  expect(await findBarriers(page)).toEqual([]);
  await page.getByRole('button', { name: 'Get started' }).click();
  await expect(page.getByText('Welcome to Tovalo Rewards!')).toHaveCount(0);
});

test('a customer reads a page of the website, and signs out', async ({ page }) => {
  await page.goto('/?root=ProfileStack&customer=active~leaves');
  await expect(page.getByText('Alma Reyes')).toBeVisible();
  expect(await findBarriers(page)).toEqual([]);
  await page.getByRole('button', { name: 'FAQ' }).click();
  await expect(page.frameLocator('iframe').getByText('/faq')).toBeVisible();
  await page.getByRole('link', { name: 'Profile, back' }).click();

  await page.getByRole('button', { name: 'Logout' }).click();
  await page.getByRole('button', { name: 'Logout' }).last().click();
  await expect(page.getByRole('button', { name: 'Log in' })).toBeVisible();
  expect(await findBarriers(page)).toEqual([]);
});

test('the dashboard keeps the pages of the programme, and opens all others over it', async ({ page }) => {
  await page.goto('/?root=ProgramsStack&customer=programme~dashboard');
  const dashboard = page.frameLocator('iframe').first();
  await dashboard.getByRole('link', { name: '/program', exact: true }).click();
  await expect(dashboard.getByRole('paragraph')).toHaveText('/program');

  for (let time = 0; time < 2; time += 1) {
    await dashboard.getByRole('link', { name: '/terms' }).click();
    await expect(page.frameLocator('iframe').last().getByRole('paragraph')).toHaveText('/terms');
    await page.getByTestId('closeExternalLinkView').click();
    await expect(page.locator('iframe')).toHaveCount(1);
    await expect(dashboard.getByRole('paragraph')).toHaveText('/program');
  }
});
