import { expect, test } from './test';

test('the simulator mounts a root, shows what it tells the host, and follows what the host decides', async ({
  page,
}) => {
  await page.goto('/');
  const phone = page.frameLocator('iframe[title="Phone"]');
  await expect(phone.getByTestId('username-input')).toBeVisible();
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
  await expect(event).toContainText('[masked]');
  await expect(event).not.toContainText('dinner');
});
