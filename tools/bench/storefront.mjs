// `node tools/bench/storefront.mjs` measures the build of the last `npm run bench`.
import { chromium } from '@playwright/test';
import { installBrowser } from '../setup.mjs';
import { port, serve } from './serve.mjs';
import { folder } from './startup.mjs';

const SIZES = [100, 1000];
const ROUNDS = 3;
const TAPS = 8;
const SCROLLS = 40;
/** About a phone in the middle of the market. */
export const SLOWDOWN = 4;

/** The opening answer brings no more, whatever the category holds. */
const OPENING_PRODUCTS = 100;

/** Makes the gateway's menu as long as wanted, by repeating its products under ids of their own. */
export const lengthenMenu = async (page, size) =>
  page.route('**/graphql', async (route) => {
    const [, query] = /query GetStore(InitialData|Products)/.exec(route.request().postData() ?? '') ?? [];
    if (!query) return route.continue();
    const response = await route.fetch();
    const answer = await response.json();
    const [item] = answer.data.customer.plans[0].items;
    const { menu } = (item.selectedDelivery ?? item.delivery).edges[0].node;
    const { edges } = menu.products;
    const length = query === 'InitialData' ? Math.min(size, OPENING_PRODUCTS) : size;
    menu.products.edges = Array.from({ length }, (_, index) => {
      const { node, ...edge } = edges[index % edges.length];
      const copy = index < edges.length ? '' : `~${index}`;
      const product = { ...node.product, id: node.product.id + copy, userFavorite: null };
      return { ...edge, node: { ...node, id: node.id + copy, product } };
    });
    for (const category of menu.categories ?? []) if (category.id === 'dinners') category.itemCount = size;
    return route.fulfill({ response, json: answer });
  });

/** Opens a store and gives the milliseconds that the page works for one tap on a card, and for one step of scrolling. */
const visitStore = async (browser, size, round) => {
  const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
  await lengthenMenu(page, size);
  await page.goto(`http://localhost:${port}/?root=StoreStack&customer=active~bench-${size}-${round}`);
  const add = page.getByRole('button', { name: /^Add/ }).first();
  await add.waitFor();
  const devtools = await page.context().newCDPSession(page);
  await devtools.send('Performance.enable');
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });

  /** What idle time there is in between doesn't count. */
  const readWork = async () => {
    const { metrics } = await devtools.send('Performance.getMetrics');
    return metrics.find(({ name }) => name === 'TaskDuration').value * 1000;
  };
  /** Until the page has nothing left to do of its own. */
  const settle = async (previous) => {
    await page.waitForTimeout(1000);
    const work = await readWork();
    return work - previous > 100 ? settle(work) : work;
  };
  const measure = async (times, act) => {
    const before = await settle(0);
    for (let time = 0; time < times; time++) await act(time);
    return ((await readWork()) - before) / times;
  };

  // Saved once, after the last tap.
  const tap = await measure(TAPS, (time) =>
    page
      .getByRole('button', { name: time % 2 ? /^Remove/ : /^Add/ })
      .first()
      .dispatchEvent('click'),
  );
  await page.mouse.move(200, 500);
  const scroll = await measure(SCROLLS, async () => {
    await page.mouse.wheel(0, 300);
    await page.waitForTimeout(50);
  });
  await page.close();
  return { tap, scroll };
};

/** Prints what a tap and scrolling cost in a store of 1,000 products, next to one of 100. */
export const measureStorefront = async (executablePath) => {
  const server = await serve(folder);
  const browser = await chromium.launch({ executablePath });
  const visits = [];
  try {
    for (let round = 0; round < ROUNDS; round++) {
      for (const size of SIZES) visits.push({ size, ...(await visitStore(browser, size, round)) });
    }
  } finally {
    await browser.close();
    server.kill();
  }

  const best = (size, figure) => Math.min(...visits.filter((visit) => visit.size === size).map((it) => it[figure]));
  const compare = (name, figure) => {
    const [few, many] = SIZES.map((size) => best(size, figure));
    console.log(
      `${name}, 1,000 products / 100: ${(many / few).toFixed(2)} (${many.toFixed(0)} ms / ${few.toFixed(0)} ms)`,
    );
  };
  compare('a tap on a card, on a slowed processor', 'tap');
  compare('scrolling the store by a third of a screen', 'scroll');
};

if (process.argv[1] === import.meta.filename) await measureStorefront(installBrowser());
