import type { Page } from '@playwright/test';
import { expect, findBarriers, test } from './test';

const ROOT = 'TestPlaygroundStack';

/** The languages of the texts that the page fetched: the bundler names a chunk after its file. */
const listFetchedTexts = (page: Page) => {
  const languages: string[] = [];
  page.on('request', (request) => {
    const [, language] = /\/([a-z]{2}(?:-[A-Z]{2})?)-[0-9a-f]{32}\.js$/.exec(request.url()) ?? [];
    if (language) languages.push(language);
  });
  return languages;
};

test('a customer signs in and out through the host', async ({ page }) => {
  await page.goto(`/?root=${ROOT}&brand=tovalo`);
  await page.getByTestId('username-input').fill('alma@example.com');
  await page.getByTestId('password-input').fill('wrong');
  await page.getByRole('button', { name: 'Sign In' }).click();
  await expect(page.getByText('Wrong Credentials')).toBeVisible();
  expect(await findBarriers(page)).toEqual([]);

  await page.getByTestId('password-input').fill('dinner');
  await page.getByRole('button', { name: 'Sign In' }).click();
  await expect(page.getByText('Username is alma@example.com')).toBeVisible();
  await expect(page.getByTestId('plan-button')).toBeDisabled();

  await page.getByRole('button', { name: 'Logout' }).click();
  await expect(page.getByTestId('username-input')).toHaveValue('');
  const readKept = () => page.evaluate(() => JSON.stringify([{ ...localStorage }, document.cookie]));
  await expect.poll(readKept).not.toMatch(/simulated|alma|dinner/);
});

const brands = [
  { customer: 'german~e2e', texts: ['de', 'de-DE', 'en', 'en'], crash: 'App neu starten' },
  { customer: 'readyToEat~e2e', texts: ['en', 'en', 'en-US'], crash: 'Restart app' },
  { customer: 'dunmoric~e2e', texts: ['en', 'en', 'en-CA'], crash: 'Restart app' },
];
for (const { customer, texts, crash } of brands) {
  test(`${customer} sees the own brand and language, and fetches no other`, async ({ page, errors }) => {
    const fetched = listFetchedTexts(page);
    await page.goto(`/?root=${ROOT}&customer=${customer}`);
    await expect(page.getByTestId('plan-button').first()).toBeVisible();
    expect(fetched.sort()).toEqual(texts);

    await page.getByRole('button', { name: 'Logout' }).click();
    await page.getByRole('button', { name: 'Launch Error Boundary' }).click();
    await expect(page.getByRole('button', { name: crash })).toBeVisible();
    expect(errors.splice(0).join()).toContain('The error boundary was launched');
  });
}
