import type { Page } from '@playwright/test';
import { Brand } from '../bridge/brands';
import { isRawKey } from '../simulator/isRawKey';
import { type PhoneParameters, writeParameters } from '../simulator/phone/parameters';
import { openRoot, rootOpenings } from '../simulator/phone/rootOpenings';
import { expect, findCovered, findScreenBarriers, test } from './test';

const roots = Object.keys(rootOpenings);

/** Some roots are a page of the website. */
const readAllText = async (page: Page) =>
  (await Promise.all(page.frames().map((frame) => frame.locator('body').innerText()))).join('\n');

const readNames = (page: Page) =>
  page.locator('[aria-label]').evaluateAll((elements) => elements.map((element) => `${element.ariaLabel}`));

const open = async (page: Page, phone: PhoneParameters) => {
  await page.goto(`/${writeParameters(phone)}`);
  await expect.poll(() => readAllText(page)).toMatch(/\w{3}/);
  await page.waitForLoadState('networkidle');
};

for (const root of roots) {
  test(`${root} opens in a meal-kit and a ready-to-eat brand`, async ({ page }) => {
    const phones = [
      { brand: Brand.tovalo, edges: 'ios' },
      { brand: Brand.korvane, edges: 'android' },
    ] as const;
    for (const { brand, edges } of phones) {
      await open(page, { ...openRoot(root, { brand }), edges });
      expect(await findScreenBarriers(page)).toEqual([]);
      expect(await findCovered(page)).toEqual([]);
      const shown = (await page.locator('body').innerText()).split('\n');
      const said = [...shown, ...(await readNames(page))];
      expect(said.filter(isRawKey)).toEqual([]);
    }
  });
}

// The developers' preview of cards isn't made for small phones.
for (const root of roots.filter((name) => name !== 'ProductCardVariantsStack')) {
  test(`${root} keeps everything within reach on a small phone with the largest texts`, async ({ page }) => {
    await page.setViewportSize({ width: 320, height: 568 });
    await open(page, { ...openRoot(root, { brand: Brand.tovalo }), edges: 'android', textSize: '2' });
    expect(await findCovered(page)).toEqual([]);
  });
}

test('the button of a card keeps clear of the largest texts on a small phone', async ({ page }) => {
  await page.setViewportSize({ width: 360, height: 4000 }); // High, so that cards outside the box are drawn.
  await page.goto('/?root=StoreStack&customer=german~large-texts&textSize=2');
  const card = page.getByTestId('product-card-container').filter({ hasText: 'Im Abo enthalten' }).first();
  const text = await card.getByText('Im Abo enthalten').boundingBox();
  const button = await card.getByRole('button', { name: 'Hinzufügen' }).boundingBox();
  if (!text || !button) throw new Error('The card has no foot');
  const isBeside = text.x + text.width <= button.x;
  expect(isBeside || text.y + text.height <= button.y).toBe(true);
});

test('the simulator knows how to open every root', async ({ page }) => {
  await page.goto('/?root=SharedMobileModulesShell');
  const readRoots = () => page.evaluate(() => [...(window.simulator?.roots ?? [])].sort());
  await expect.poll(readRoots).toEqual([...roots, 'SharedMobileModulesShell'].sort());
});
