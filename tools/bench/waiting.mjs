// `node tools/bench/waiting.mjs` measures the build of the last `npm run bench`.
import { chromium } from '@playwright/test';
import { installBrowser } from '../setup.mjs';
import { lengthenMenu } from './lengthenMenu.mjs';
import { port, serve } from './serve.mjs';

const ROUNDS = 5;
/** About a phone in the middle of the market. */
const SLOWDOWN = 4;

/** Runs in the page. */
const prepare = () => {
  // Being in the document isn't enough: an element without a box, as under display: none, has no
  // client rects. Without a match the comparison is undefined > 0, which is false.
  const shown = (testID) => document.querySelector(`[data-testid="${testID}"]`)?.getClientRects().length > 0;

  /** Milliseconds from an action until the browser has drawn what was waited for. */
  window.measure = (act, isDone) =>
    new Promise((resolve) => {
      const start = performance.now();
      // Polls until the condition holds. The frame callback then runs just before the browser
      // draws and the timeout inside it after that, so the drawing is part of the time.
      const check = () =>
        isDone()
          ? requestAnimationFrame(() => setTimeout(() => resolve(performance.now() - start)))
          : setTimeout(check);
      act();
      check();
    });
  window.shown = shown;

  // Looks every 5 ms and stops at the first visible card, so the mark is set once.
  const watch = setInterval(() => {
    if (!shown('product-card-container')) return;
    clearInterval(watch);
    requestAnimationFrame(() => performance.mark('first card'));
  }, 5);
};

/** What a customer waits for in a store of 1,000 products, on a phone in the middle of the market. */
const visitStore = async (browser, round) => {
  const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
  const devtools = await page.context().newCDPSession(page);
  // Throttling, init script and longer menu are all in place before goto, so that they hold for
  // the loading too.
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
  await page.addInitScript(prepare);
  await lengthenMenu(page, 1000);
  await page.goto(`http://localhost:${port}/?root=StoreStack&customer=active~waiting-${round}`);
  await page.waitForFunction(() => performance.getEntriesByName('first card').length > 0);
  const content = await page.evaluate(() => {
    const [{ startTime }] = performance.getEntriesByName('first card');
    const answers = performance.getEntriesByType('resource').filter(({ name }) => name.endsWith('/graphql'));
    // Menu and box are asked for together. Cards wait for no later answer of this address.
    const firstEnd = Math.min(...answers.map(({ responseEnd }) => responseEnd));
    // Keeps the answers asked for before the first one ended. With requests at 100–400, 120–450
    // and 500–700 ms, the first end is 400, so the third drops out; a first card at 600 then gives
    // 600 - 450 = 150 ms.
    const ends = answers.filter((answer) => answer.startTime < firstEnd).map(({ responseEnd }) => responseEnd);
    return startTime - Math.max(...ends);
  });

  // Gives the page time to finish what it still does after its first card, which would otherwise
  // count towards the press.
  await page.waitForTimeout(5000);
  const press = await page.evaluate(() => {
    const card = document.querySelector('[data-testid="product-card-container"]');
    const before = card.textContent;
    // Any change in the card's text ends the measurement, so the text is read before the click.
    return window.measure(
      () => card.querySelector('[aria-label^="Add"]').click(),
      () => card.textContent !== before,
    );
  });

  await page.waitForTimeout(5000);
  const openDetails = () =>
    page.evaluate(() => {
      const isTitle = ({ textContent }) => textContent === 'Lemon Garlic Chicken';
      return window.measure(
        () => [...document.querySelectorAll('[data-testid="product-card-container"] *')].find(isTitle).click(),
        () => window.shown('back-button'),
      );
    });
  // The first opening isn't kept. It makes the second one, after going back, an opening of details
  // that were open before.
  await openDetails();
  await page.waitForTimeout(3000);
  await page.getByTestId('back-button').click();
  await page.waitForTimeout(3000);
  const details = await openDetails();
  await page.close();
  return { content, press, details };
};

export const measureWaiting = async (executablePath) => {
  const server = await serve();
  const browser = await chromium.launch({ executablePath });
  const visits = [];
  try {
    for (let round = 0; round < ROUNDS; round++) visits.push(await visitStore(browser, round));
  } finally {
    // Runs when a visit throws as well, so that neither the browser nor the server process
    // outlives the run.
    await browser.close();
    server.kill();
  }

  // Takes the smallest of the rounds for each figure by itself, so the three printed numbers may
  // stem from different visits.
  const print = (name, figure) =>
    console.log(`${name}: ${Math.min(...visits.map((visit) => visit[figure])).toFixed(0)} ms`);
  print('a press on a card to its new quantity, 1,000 products, slowed processor', 'press');
  print('opening details that were open before', 'details');
  print('the store, from its menu and box to its first card', 'content');
};

if (process.argv[1] === import.meta.filename) await measureWaiting(installBrowser());
