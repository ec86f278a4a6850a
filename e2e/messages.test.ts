import { expect, findBarriers, test } from './test';

const address = (root: string, initialRouteName: string) =>
  `/?root=${root}&props=${encodeURIComponent(JSON.stringify({ initialRouteName }))}`;

test('a guest picks a market, reads the welcome pages and goes on to sign up', async ({ page }) => {
  await page.goto(address('OnboardingStack', 'WelcomeCarousel'));
  await page.getByRole('button', { name: 'Pause autoplay' }).click();
  await expect(page.getByText('Eat better')).toBeInViewport();
  expect(await findBarriers(page)).toEqual([]);

  await page.getByTestId('country-selector').click();
  await expect(page.getByRole('button', { name: 'United States' })).toHaveAttribute('aria-pressed', 'true');
  expect(await findBarriers(page)).toEqual([]);
  await page.getByRole('button', { name: 'Germany', exact: true }).click();

  await page.getByRole('button', { name: 'Registrieren' }).click();
  expect(await page.evaluate(() => window.simulator?.events.at(-1)?.name)).toBe('triggerNavigateToSignUp');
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

test('a customer is asked for notifications, and is known to the messaging SDK', async ({ page }) => {
  await page.goto(`${address('CommsStack', 'NotificationsOptIn')}&customer=active~messages`);
  await expect(page.getByRole('heading', { name: 'Allow notifications' })).toBeVisible();
  expect(await findBarriers(page)).toEqual([]);
  await page.getByRole('button', { name: 'Continue' }).click();
  const readCalls = () => page.evaluate(() => window.simulator?.messaging.map(({ name }) => name));
  await expect.poll(readCalls).toEqual(['initialize', 'setUserId', 'updateUser', 'answerTokenRequest']);
});

test('the introduction of "snap" reads well', async ({ page }) => {
  await page.goto('/?root=SnapOnboardingStack&customer=readyToEat');
  await expect(page.getByText('Say hello to Snap')).toBeVisible();
  expect(await findBarriers(page)).toEqual([]);
});
