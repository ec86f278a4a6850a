import { expect, failOnce, findBarriers, test } from './test';

const address = (root: string, initialRouteName: string) =>
  `/?root=${root}&props=${encodeURIComponent(JSON.stringify({ initialRouteName }))}`;

test('somebody new picks a market, signs in and is asked for notifications', async ({ page, errors }) => {
  const customer = 'german~arrives';
  await page.goto(address('OnboardingStack', 'WelcomeCarousel'));
  await page.getByRole('button', { name: 'Pause autoplay' }).click();
  await expect(page.getByText('Eat better')).toBeInViewport();
  expect(await findBarriers(page)).toEqual([]);

  await page.getByTestId('country-selector').click();
  await expect(page.getByRole('button', { name: 'United States' })).toHaveAttribute('aria-pressed', 'true');
  expect(await findBarriers(page)).toEqual([]);
  await page.getByRole('button', { name: 'Germany', exact: true }).click();

  await page.getByRole('button', { name: 'Einloggen' }).click();
  expect(await page.evaluate(() => window.simulator?.events.at(-1)?.name)).toBe('triggerNavigateToLogIn');

  await failOnce(page, customer, '/api/subscriber');
  await page.goto(`${address('CommsStack', 'NotificationsOptIn')}&customer=${customer}`);
  await expect(page.getByRole('heading', { name: 'Benachrichtigungen aktivieren' })).toBeVisible();
  expect(await findBarriers(page)).toEqual([]);
  await page.getByRole('button', { name: 'Weiter' }).click();
  const readCalls = () => page.evaluate(() => window.simulator?.messaging.map(({ name }) => name));
  await expect.poll(readCalls).toEqual(['initialize', 'setUserId', 'updateUser', 'answerTokenRequest']);
  expect(errors.splice(0)).toHaveLength(1);
});

test('a customer swipes through the welcome pages with large pictures', async ({ page }) => {
  await page.goto(address('OnboardingStack', 'WelcomeCarousel'));
  await page.evaluate(() =>
    localStorage.setItem('simulator:flags', JSON.stringify({ qlmb_onboarding_welcome_carousel_v2: true })),
  );
  await page.reload();
  await expect(page.getByTestId('welcome-carousel-v2')).toBeVisible();
  expect(await findBarriers(page)).toEqual([]);
  await page.getByTestId('carousel').hover();
  await page.mouse.wheel(400, 0);
  await expect(page.getByText('What are you hungry for?')).toBeInViewport();
});

test('the introduction of "snap" reads well', async ({ page }) => {
  await page.goto('/?root=SnapOnboardingStack&customer=readyToEat');
  await expect(page.getByText('Say hello to Snap')).toBeVisible();
  expect(await findBarriers(page)).toEqual([]);
});
