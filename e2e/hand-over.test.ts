import type { Page } from '@playwright/test';
import { expect, failOnce, test } from './test';

const first = 'active~gives-the-phone';
const next = 'german~takes-the-phone';

/** Whose token each request carried since the last look. */
const followTokens = (page: Page) => {
  const tokens: string[] = [];
  page.on('request', (request) => {
    const token = /Bearer (\S+)/.exec(request.headers().authorization ?? '')?.[1];
    if (token) tokens.push(token);
  });
  return tokens;
};

test('whoever signs in next on a phone finds nothing of the customer before', async ({ page, context, errors }) => {
  const tokens = followTokens(page);
  const chicken = page.getByTestId('product-card-container').filter({ hasText: 'Lemon Garlic Chicken' });
  await page.goto(`/?root=StoreStack&customer=${first}`);
  await chicken.getByRole('button', { name: /^Add/ }).click();
  await expect(page.getByText('Order saved!').first()).toBeVisible();
  const isFirst = (token: string) => token.includes(first);
  expect(tokens.some(isFirst)).toBe(true);

  // The second change is on its way when the phone is handed over.
  const rule = { customer: first, match: 'UpdateCart', fault: { hold: true } };
  const { id } = await (await page.request.put('/simulator/faults', { data: rule })).json();
  const save = page.waitForRequest((request) => request.postData()?.includes('UpdateCart') ?? false);
  await chicken.getByRole('button', { name: /^Add/ }).click();
  await save;
  await page.evaluate(() => window.simulator?.signOut());
  await expect(chicken).toBeHidden();
  tokens.length = 0;

  // Whatever were still kept would now be shown: there is nothing else.
  await failOnce(page, next, 'GetStoreInitialData');
  await page.evaluate((customer) => window.simulator?.signIn(customer), next);
  await expect(page.getByRole('button', { name: 'Refresh' })).toBeVisible();
  await expect(page.getByTestId('product-card-container')).toHaveCount(0);
  await page.request.delete(`/simulator/faults/${id}`);
  await page.getByRole('button', { name: 'Refresh' }).click();
  await expect(chicken).toContainText('1 in your box');
  await page.getByRole('button', { name: 'Cart', exact: true }).click();
  await expect(page.getByText('3 Meals for 2 people')).toBeVisible();

  expect(tokens.length).toBeGreaterThan(0);
  expect(tokens.filter(isFirst)).toEqual([]);
  const kept = JSON.stringify([
    await context.storageState({ indexedDB: true }),
    await page.evaluate(() => ({ ...sessionStorage })),
  ]);
  expect(kept).not.toMatch(/simulated\.|alma|gives-the-phone/i);
  expect(errors.splice(0)).toHaveLength(1);
});
