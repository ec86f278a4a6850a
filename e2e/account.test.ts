import { expect, failOnce, findBarriers, test } from './test';

const MEMBER_FLAGS = { loyalty_program: true, standaloneWallet: true, loyalty_program_touchpoint_cart: true };

test('a customer joins the loyalty programme from the profile, and finds its gift in market and cart', async ({
  page,
  errors,
}) => {
  test.slow();
  const customer = 'new~joins';
  const open = (root: string, props = {}) =>
    page.goto(`/?root=${root}&customer=${customer}&props=${JSON.stringify(props)}`);
  const flags = JSON.stringify(MEMBER_FLAGS);
  await page.addInitScript((kept) => localStorage.setItem('simulator:flags', kept), flags);
  await open('ProfileStack');
  await expect(page.getByText('Box streak')).toBeVisible();
  await page.getByRole('button', { name: /Navigate to benefits screen/ }).click();
  expect(await page.evaluate(() => window.simulator?.events.at(-1)?.name)).toBe('triggerNavigateToBenefits');

  await open('LoyaltyProgramStack');
  await expect(page.getByRole('heading', { name: 'Free shipping' })).toBeVisible();
  expect(await findBarriers(page)).toEqual([]);
  await page.getByRole('link', { name: 'Terms' }).click();
  const terms = page.frameLocator('iframe');
  await expect(terms.getByRole('heading', { name: 'www.tovalo.example' })).toBeVisible();
  await page.getByRole('button', { name: 'Close' }).last().click();

  await failOnce(page, customer, '/loyalty/v2/programs/enrollments');
  const join = page.getByRole('button', { name: 'Join Tovalo Rewards' });
  await join.click();
  await expect(page.getByText('Something went wrong! Please try again.')).toBeVisible();
  await join.click();
  await expect(page.getByText('Welcome to Tovalo Rewards!')).toBeVisible();
  expect(await findBarriers(page)).toEqual([]);
  await page.getByRole('button', { name: 'Get started' }).click();
  await expect(page.getByText('Welcome to Tovalo Rewards!')).toHaveCount(0);

  await open('StoreStack', { initialRouteName: 'Upsell' });
  await page.getByTestId('addon-benefits-carousel-flatlist').getByRole('button').first().click();
  await page.getByRole('button', { name: 'Add', exact: true }).first().click();
  await expect(page.getByText('Order saved!').first()).toBeVisible();
  await open('StoreStack');
  await page.getByRole('button', { name: 'Cart', exact: true }).click();
  await expect(page.getByTestId('loyalty-breakdown-accordion')).toBeVisible();
  expect(errors.splice(0)).toHaveLength(1);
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
