import { expect, test } from './test';

test('the simulator mounts a root, shows what it tells the host, and follows what the host decides', async ({
  page,
}) => {
  await page.goto('/');
  const phone = page.frameLocator('iframe[title="Phone"]');
  await expect(phone.getByRole('tab', { name: 'Dinners' })).toBeVisible();
  await page.getByLabel('Root').selectOption('SharedMobileModulesShell');
  await expect(phone.getByText('SharedMobileModulesShell')).toBeVisible();
  await page.getByLabel('Root').selectOption('TestPlaygroundStack');
  await expect(page.getByRole('listitem').filter({ hasText: 'startListening' })).toBeVisible();

  await page.getByLabel('Customer').selectOption('german');
  await expect(phone.getByText('Username is greta@example.com')).toBeVisible();
  await expect(page.getByLabel('Language')).toHaveValue('de-DE');

  await page.reload();
  await expect(phone.getByText('Username is greta@example.com')).toBeVisible();
});

test('the simulator lists events as they happen, without secrets', async ({ page }) => {
  await page.goto('/#?root=TestPlaygroundStack');
  const phone = page.frameLocator('iframe[title="Phone"]');
  await phone.getByTestId('username-input').fill('alma@example.com');
  await phone.getByTestId('password-input').fill('dinner');
  await phone.getByTestId('signin-button').click();

  const event = page.getByRole('listitem').filter({ hasText: 'updateSignIn' });
  await expect(event).toContainText('[REDACTED]');
  await expect(event).not.toContainText('dinner');
});

test('a phone says that it loads, and its host answers as chosen beside it', async ({ page }) => {
  let load = () => {};
  const isAllowed = new Promise<void>((resolve) => {
    load = resolve;
  });
  await page.route(/\/layer-/, async (route) => {
    await isAllowed;
    await route.continue();
  });
  await page.goto('/#?root=TestPlaygroundStack', { waitUntil: 'commit' });
  const phone = page.frameLocator('iframe[title="Phone"]');
  const said = phone.locator('#root:empty');
  await expect.poll(() => said.evaluate((root) => getComputedStyle(root, '::before').content)).toBe('"Loading …"');
  load();
  await expect(phone.getByTestId('username-input')).toBeVisible();

  await page.getByText('Answers of the host').click();
  await page.getByLabel('openBenefitsDrawer').selectOption('benefits updated');
  const readChosen = () => page.frames()[1]?.evaluate(() => window.simulator?.chosenAnswers);
  expect(await readChosen()).toEqual({ openBenefitsDrawer: 'benefits updated' });
  await page.reload();
  await expect(phone.getByTestId('username-input')).toBeVisible();
  expect(await readChosen()).toEqual({ openBenefitsDrawer: 'benefits updated' });
});
