// `node tools/bench/modules.mjs --list` names the modules too: compare the lists of two commits to see what came along.
import { join } from 'node:path';
import { chromium } from '@playwright/test';
import { installBrowser, root } from '../setup.mjs';
import { expo, port, serve, watchForText } from './serve.mjs';

const folder = join(root, '.cache/modules');

/** Runs in the page: notes each module that is evaluated until the first text. */
const watchModules = () => {
  const evaluated = [];
  window.evaluated = evaluated;
  let define;
  const defineWatched = (evaluate, name, ...rest) =>
    define(
      (...args) => {
        if (!performance.getEntriesByName('first text').length) evaluated.push(name);
        return evaluate(...args);
      },
      name,
      ...rest,
    );
  Object.defineProperty(window, '__d', {
    get: () => define && defineWatched,
    set: (own) => {
      define = own;
    },
  });
};

const findModules = async (executablePath) => {
  // The bundler keeps the modules' paths as their names.
  expo(['export', '--platform', 'web', '--output-dir', folder], { EXPO_USE_METRO_REQUIRE: '1' });
  const server = await serve(folder);
  const browser = await chromium.launch({ executablePath });
  try {
    const page = await browser.newPage();
    await page.addInitScript(watchForText);
    await page.addInitScript(watchModules);
    await page.goto(`http://localhost:${port}/?root=TestPlaygroundStack`);
    await page.waitForFunction(() => performance.getEntriesByName('first text').length > 0);
    return await page.evaluate(() => window.evaluated);
  } finally {
    await browser.close();
    server.kill();
  }
};

/** Prints how many modules the smallest root evaluates until its first text, the simulator's aside. Always the same. */
export const countModules = async (executablePath) => {
  const modules = (await findModules(executablePath)).filter(
    (name) => !/^(simulator\/|index\.web|node_modules\/@fontsource)/.test(name),
  );
  const own = modules.filter((name) => !name.includes('node_modules/'));
  console.log(`modules evaluated before the smallest root's first text: ${modules.length} (${own.length} of our own)`);
  return modules;
};

if (process.argv[1] === import.meta.filename) {
  const modules = await countModules(installBrowser());
  if (process.argv.includes('--list')) console.log(modules.toSorted().join('\n'));
}
