import type { Page } from '@playwright/test';
import { expect, test } from './test';

interface Line {
  productId: string;
  quantity: number;
  subscribedQuantity?: number;
}

// A browser that other work slows down takes its time with a store's first pictures.
const patient = { timeout: 20_000 };

/** The boxes that the page has sent to be saved, in order. */
const listSaves = (page: Page) => {
  const saves: Line[][] = [];
  page.on('request', (request) => {
    if (request.method() !== 'POST' || !request.url().endsWith('/graphql')) return;
    const { operationName, variables } = request.postDataJSON();
    if (operationName === 'UpdateCart') saves.push(variables.selectionInput);
  });
  return saves;
};

test('after the meals, a customer browses the add-ons and subscribes to one', async ({ page }) => {
  test.slow();
  const saves = listSaves(page);
  const press = (name: string | RegExp) => page.getByRole('button', { name, exact: true }).click(patient);
  await page.goto('/?root=StoreStack&customer=active~add-ons');
  await press('Continue');
  await expect(page.getByText('Shop add-ons')).toBeVisible();

  await press('Desserts');
  await expect(page.getByText('Double Chocolate Brownies')).toBeVisible(patient);
  await page.getByRole('button', { name: 'Add', exact: true }).nth(1).click();
  await expect.poll(() => saves.length, patient).toBe(1);

  await press('Drinks');
  await expect(page.getByText('Berry Smoothies')).toBeVisible(patient);
  const steps: { presses: string[]; quantity: number; subscribedQuantity: number; strip: string }[] = [
    {
      presses: ['Subscribe to this item', 'Subscribe'],
      quantity: 1,
      subscribedQuantity: 1,
      strip: 'Subscribed to 1 per box',
    },
    {
      presses: ['Add 1', 'Get 2 in every future box'],
      quantity: 2,
      subscribedQuantity: 2,
      strip: 'Subscribed to 2 per box',
    },
    {
      presses: ['Subscribed to 2 per box', 'Skip for this box only'],
      quantity: 0,
      subscribedQuantity: 2,
      strip: 'Subscription skipped for this box',
    },
    {
      presses: ['Subscription skipped for this box', 'Subscribe'],
      quantity: 1,
      subscribedQuantity: 1,
      strip: 'Subscribed to 1 per box',
    },
    {
      presses: ['Subscribed to 1 per box', 'Unsubscribe from this item'],
      quantity: 0,
      subscribedQuantity: 0,
      strip: 'Subscribe to this item',
    },
  ];
  const isSmoothies = ({ productId }: Line) => productId.startsWith('berry-smoothies');
  const describeRest = (lines: Line[] = []) =>
    lines
      .filter((line) => !isSmoothies(line))
      .map(({ productId, quantity, subscribedQuantity = 0 }) => [productId, quantity, subscribedQuantity]);
  for (const [index, { presses, strip, ...expected }] of steps.entries()) {
    for (const name of presses) await press(name);
    await expect(page.getByRole('button', { name: strip })).toBeVisible();
    await expect.poll(() => saves.length, patient).toBe(index + 2);
    const saved = saves.at(-1) ?? [];
    expect(saved.find(isSmoothies) ?? { quantity: 0, subscribedQuantity: 0 }).toMatchObject(expected);
    expect(describeRest(saved)).toEqual(describeRest(saves[0]));
  }

  await press('All done!');
  const readEvents = () => page.evaluate(() => window.simulator?.events.map(({ name }) => name));
  await expect.poll(readEvents).toContain('openPostMealSelectionFlow');
});

test('a title that is a whole sentence is not cut on a narrow phone', async ({ page }) => {
  await page.setViewportSize({ width: 320, height: 568 });
  const props = JSON.stringify({ initialRouteName: 'Upsell' });
  await page.goto(`/?root=StoreStack&customer=active~dutch&country=NL&locale=nl-NL&props=${props}`);
  const title = page.getByRole('heading', { name: 'Mis de populairste producten van deze week niet!' });
  const getHeight = () => title.evaluate(({ offsetHeight }: HTMLElement) => offsetHeight);
  await title.evaluate(() => document.fonts.ready);
  const shown = await getHeight();
  await title.evaluate(({ style }) => style.setProperty('-webkit-line-clamp', 'none'));
  expect(await getHeight()).toBe(shown);
});
