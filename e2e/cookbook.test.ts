import { expect, failOnce, findScreenBarriers as findBarriers, test } from './test';

test('a customer shares a recipe into the app, reorders its steps, saves it and cooks', async ({ page, errors }) => {
  const customer = 'new~cookbook';
  await page.goto(`/?root=SocialRecipeBridgeStack&customer=${customer}`);
  await expect(page.getByText('Your cookbook begins here')).toBeVisible();
  expect(await findBarriers(page)).toEqual([]);

  await page.evaluate(() => window.simulator?.shareUrl('https://www.instagram.com/reel/chicken-pesto-orzo'));
  await expect(page.getByText('Chicken Pesto Orzo')).toBeVisible();
  expect(await findBarriers(page)).toEqual([]);
  await page.getByText('Chicken Pesto Orzo').click();
  await expect(page.getByRole('button', { name: 'Ingredients' })).toBeVisible();
  expect(await findBarriers(page)).toEqual([]);

  await page.getByRole('button', { name: 'Button for editing your recipe' }).click();
  const steps = page.getByLabel('Edit instructions to follow in this cooking step');
  const first = await steps.first().inputValue();
  const handle = page.getByTestId('drag-step-0');
  await handle.scrollIntoViewIfNeeded();
  const { x, y } = (await handle.boundingBox()) ?? { x: 0, y: 0 };
  await page.mouse.move(x + 20, y + 20);
  await page.mouse.down();
  await page.mouse.move(x + 20, y + 160, { steps: 8 });
  await page.mouse.up();
  await expect(steps.nth(1)).toHaveValue(first);
  expect(await findBarriers(page)).toEqual([]);

  await page.getByRole('link', { name: 'Recipe Details, back' }).click();
  await page.getByRole('button', { name: 'Keep editing' }).click();
  await failOnce(page, customer, '/gw/cookbook/v1/external-recipes');
  await page.getByTestId('save-recipe-button').click();
  await expect(page.getByText('Unable to save your changes. Please try again.')).toBeVisible();
  await page.getByTestId('save-recipe-button').click();
  await expect(page.getByTestId('unsave-button')).toBeVisible();
  await expect(page.getByTestId('cooking-steps-panel-container').locator('> *').nth(1)).toContainText(first);

  await page.goto(`/?root=CookingModeStack&customer=${customer}`);
  await expect(page.getByRole('button', { name: 'Previous' })).toBeDisabled();
  await page.getByRole('button', { name: 'Next' }).click();
  await expect(page.getByRole('button', { name: 'Step 2/6' })).toBeVisible();
  expect(await findBarriers(page)).toEqual([]);
  expect(errors.splice(0)).toHaveLength(1);
});

test('the menu hangs from its button and leads to the answers', async ({ page }) => {
  await page.goto('/?root=SocialRecipeBridgeStack&customer=active~cookbook&link=cookbook/recipe/beef-tacos-al-pastor');
  await expect(page.getByText('Flour Tortillas', { exact: true })).toBeVisible();
  await page.getByRole('link', { name: 'Cookbook, back' }).click();

  await page.getByRole('button', { name: 'Menu' }).click();
  expect(await findBarriers(page)).toEqual([]);
  await page.getByRole('button', { name: 'Find FAQs' }).click();
  await page.getByRole('button', { name: 'How do I remove a recipe?' }).click();
  await expect(page.getByText('In the confirmation drawer, tap Remove.')).toBeVisible();
  expect(await findBarriers(page)).toEqual([]);
});

test('a further page that fails is asked for again only when the end is reached again', async ({ page, errors }) => {
  let requests = 0;
  await page.route(/external-recipes\?.*cursor=/, async (route) => {
    requests += 1;
    await page.waitForTimeout(100);
    await route.fulfill({ status: 500 });
  });
  await page.goto('/?root=SocialRecipeBridgeStack&customer=active~pages');
  await expect(page.getByText('Lemon Garlic Chicken')).toBeVisible();
  const scrollTo = async (top: number) => {
    await page.getByTestId('recipe-list').evaluate((list, y) => {
      list.scrollTop = y;
    }, top);
    await page.waitForTimeout(1000);
  };

  await scrollTo(9999);
  expect(requests).toBe(1);
  await scrollTo(0);
  await scrollTo(9999);
  expect(requests).toBe(2);
  errors.splice(0); // The browser reports the failed requests.
});

test('where the recipes fail to load on a small screen, the way to try again can be scrolled to', async ({
  page,
  errors,
}) => {
  const customer = 'active~small-screen';
  const rule = { customer, match: '/gw/cookbook/v1/external-recipes', fault: { status: 500 } };
  await page.request.put('/simulator/faults', { data: rule });
  await page.setViewportSize({ width: 320, height: 200 });
  await page.goto(`/?root=SocialRecipeBridgeStack&customer=${customer}`);
  const title = page.getByTestId('recipe-error-title');
  await expect(title).toBeVisible();
  await title.hover();
  await page.mouse.wheel(0, 400);
  await expect(page.getByTestId('retry-button')).toBeInViewport({ ratio: 1 });
  errors.splice(0);
});
