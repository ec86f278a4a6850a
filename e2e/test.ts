import { test as base, expect, type Page } from '@playwright/test';
import type { AxeResults, RunOptions } from 'axe-core';
import { getMissingBuiltIns, takeAway } from '../simulator/missingBuiltIns';

interface Fixtures {
  /** What the page reported as an error so far. A test that causes one on purpose takes it out. */
  errors: string[];
}

/** Every test fails on an error in the browser's console, whatever else it looks at. */
export const test = base.extend<Fixtures>({
  errors: [
    async ({ page }, use) => {
      const errors: string[] = [];
      page.on('pageerror', ({ message }) => errors.push(message));
      page.on('console', (message) => {
        if (message.type() === 'error') errors.push(`${message.text()} ${message.location().url}`);
      });
      await page.addInitScript(takeAway, getMissingBuiltIns('ios'));
      await use(errors);
      expect(errors).toEqual([]);
    },
    { auto: true },
  ],
});

// These judge a web page: its title, its landmarks, its outline. An app's screen has none of them.
const pageRules = ['document-title', 'heading-order', 'landmark-one-main', 'page-has-heading-one', 'region'];
const options: RunOptions = {
  resultTypes: ['violations'],
  rules: Object.fromEntries(pageRules.map((rule) => [rule, { enabled: false }])),
};

const judge = (page: Page, within: string): Promise<string[]> =>
  page.evaluate(
    async ([context, given]) => {
      const { axe } = window as unknown as {
        axe: { run: (context: string, options: RunOptions) => Promise<AxeResults> };
      };
      const { violations } = await axe.run(context, given);
      return violations.flatMap(({ id, nodes }) =>
        nodes.map(({ target, html }) => {
          const story = document.querySelector(String(target[0]))?.closest('[data-testid^="gallery-"]');
          return [id, story?.getAttribute('data-testid'), html.slice(0, 400)].filter(Boolean).join(' ');
        }),
      );
    },
    [within, options] as const,
  );

/**
 * What keeps people out who see, hear or move differently: each entry names the rule and the element. `within` is the
 * selector of a part of the page. What still fades or slides in counts as too pale to read, so a barrier must last.
 */
export const findBarriers = async (page: Page, within = 'html', accepted: readonly RegExp[] = []) => {
  await page.locator(within).first().waitFor();
  await page.addScriptTag({ path: require.resolve('axe-core/axe.min.js') });
  const end = Date.now() + 20_000;
  while (true) {
    const found = (await judge(page, within)).filter((barrier) => !accepted.some((pattern) => pattern.test(barrier)));
    if (found.length === 0 || Date.now() > end) return found;
    await page.waitForTimeout(200);
  }
};

/** The same for a screen of cards: each is pressed as a whole, and its name is shorter than all that it shows. */
export const findScreenBarriers = (page: Page) => findBarriers(page, 'html', [/^label-content-name-mismatch /]);

/** What can be pressed, but for the phone's own bars over it, and can't be scrolled away from them. */
export const findCovered = (page: Page) =>
  page.evaluate(() => {
    const bars = [...document.querySelectorAll('.status-bar, .navigation-bar')].map((bar) =>
      bar.getBoundingClientRect(),
    );
    const canScroll = (element: Element | null): boolean =>
      element !== null &&
      ((element.scrollHeight > element.clientHeight + 1 && /auto|scroll/.test(getComputedStyle(element).overflowY)) ||
        canScroll(element.parentElement));
    return [...document.querySelectorAll('a, button, input, [role=button], [role=link], [role=tab]')]
      .filter((element) => {
        const { top, bottom, height } = element.getBoundingClientRect();
        // A layer as high as the screen can be pressed everywhere else.
        const isCovered = bars.some((bar) => Math.min(bottom, bar.bottom) - Math.max(top, bar.top) > height / 10);
        return isCovered && element.checkVisibility({ visibilityProperty: true }) && !canScroll(element);
      })
      .map((element) => element.ariaLabel || element.textContent);
  });

/** Lets the gateway fail this customer's next request of an operation. */
export const failOnce = async (page: Page, customer: string, match: string) => {
  const rule = { customer, match, fault: { status: 500 }, times: 1 };
  expect((await page.request.put('/simulator/faults', { data: rule })).ok()).toBe(true);
};

export { expect };
