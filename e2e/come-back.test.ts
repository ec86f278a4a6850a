import type { Page } from '@playwright/test';
import { writeParameters } from '../simulator/phone/parameters';
import { comeBackOpenings } from './comeBackOpenings';
import { expect, test } from './test';

/** The page's seconds pass as fast as the gateway answers, on a busy machine too. */
const createClock = async (page: Page) => {
  let unanswered = 0;
  page.on('request', () => unanswered++);
  for (const end of ['requestfinished', 'requestfailed'] as const)
    page.on(end as 'requestfinished', () => unanswered--);
  await page.clock.install();

  return async (seconds: number) => {
    for (let second = 0; second < seconds; second++) {
      await page.clock.runFor(1000);
      await expect.poll(() => unanswered, { intervals: [10] }).toBeLessThanOrEqual(0);
    }
  };
};

const readTexts = async (page: Page) => {
  const frames = await Promise.all(page.frames().map((frame) => frame.locator('body').innerText()));
  // A page of the website shows the token that it was given.
  return [...new Set(frames.join('\n').split('\n'))].filter((text) => text && !text.startsWith('{'));
};

const leaveAndComeBack = (page: Page) =>
  page.evaluate(() => {
    for (const value of ['hidden', 'visible']) {
      Object.defineProperty(document, 'visibilityState', { configurable: true, value });
      document.dispatchEvent(new Event('visibilitychange'));
    }
  });

// Lists draw cards beyond the window, and how many depends on the moment: in a high one, all are drawn each time.
test.use({ viewport: { width: 390, height: 9000 } });

for (const opening of comeBackOpenings) {
  const { root, brand, customer } = opening;
  test(`${root} of ${brand} is whole when the customer comes back after a bad start`, async ({ page, errors }) => {
    const address = `/${writeParameters(opening)}`;
    const pass = await createClock(page);
    await page.goto(address);
    await pass(5);
    const expected = await readTexts(page);

    if (customer)
      await page.request.put('/simulator/faults', { data: { customer, match: '/', fault: { status: 503 } } });
    await page.goto(address);
    await pass(20);
    if (customer) await page.request.delete(`/simulator/faults?customer=${customer}`);
    await leaveAndComeBack(page);
    await expect(async () => {
      await pass(1);
      const texts = await readTexts(page);
      expect(expected.filter((text) => !texts.includes(text))).toEqual([]);
    }).toPass();
    errors.splice(0); // The browser reports every failed request.
  });
}
