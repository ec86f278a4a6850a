/*
 * Builds the app and an empty app of its libraries, opens both in a browser round after round, and
 * prints their download sizes and opening times as ratios, then the app's own mounting time in
 * milliseconds. The times come from performance marks in the page, which open waits for and reads
 * before it closes its context.
 */
import { writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';
import { chromium } from '@playwright/test';
import { root } from '../setup.mjs';
import { expo, port, serve, watchForText } from './serve.mjs';

/**
 * With 15 starts the lower quartile is index 3, the fourth smallest value.
 */
const ROUNDS = 15;
export const folder = join(root, '.cache/bench');

const build = () => {
  expo(['export', '--platform', 'web', '--output-dir', folder]);

  // The bare bundle goes into the same folder as the app's, so one server offers both pages.
  const entry = ['--entry-file', 'tools/bench/bareToolkit.web.tsx', '--bundle-output', join(folder, 'bare.js')];
  expo(['export:embed', '--platform', 'web', '--dev', 'false', ...entry]);
  writeFileSync(join(folder, 'bare.html'), '<!DOCTYPE html><div id="root"></div><script src="/bare.js"></script>');
};

/** Opens a page in a browser that has never seen it. */
const open = async (browser, address) => {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
  const page = await context.newPage();
  // Has to come before goto, since an init script only runs in documents opened after it was
  // added.
  await page.addInitScript(watchForText);

  const loaded = [];
  // Pictures, fonts and the gateway's answers are left out of the size.
  page.on('requestfinished', (request) => {
    if (['document', 'script', 'stylesheet'].includes(request.resourceType())) loaded.push(request);
  });
  await page.goto(`http://localhost:${port}${address}`);
  await page.waitForFunction(() => performance.getEntriesByName('first text').length > 0);

  // Compresses the bodies here, so both pages are sized in the same way however the server sends
  // them. They are read before the context closes.
  const bodies = await Promise.all(loaded.map(async (request) => (await request.response()).body()));
  const times = await page.evaluate(() =>
    Object.fromEntries(performance.getEntriesByType('mark').map(({ name, startTime }) => [name, startTime])),
  );
  await context.close();
  return {
    kilobytes: bodies.reduce((sum, body) => sum + gzipSync(body).length, 0) / 1000,
    opening: times['first text'],
    mounting: times['first text'] - times['root mounted'],
  };
};

/** The lower quartile: what a start takes when nothing else on the machine is in its way. */
const typical = (starts, figure) =>
  starts.map((start) => start[figure]).toSorted((a, b) => a - b)[Math.floor(starts.length / 4)];

/** Prints what the browser build costs until its first root shows, next to an empty app of the same libraries. */
export const measureStartup = async (executablePath) => {
  build();
  const server = await serve(folder);
  const browser = await chromium.launch({ executablePath });
  const layer = [];
  const bare = [];
  try {
    // The pages take turns within a round, so a slow spell of the machine touches both sides.
    for (let round = 0; round < ROUNDS; round++) {
      layer.push(await open(browser, '/?root=TestPlaygroundStack'));
      bare.push(await open(browser, '/bare.html'));
    }
  } finally {
    await browser.close();
    server.kill();
  }

  const compare = (name, figure, unit) => {
    const [ours, theirs] = [typical(layer, figure), typical(bare, figure)];
    console.log(`${name}: ${(ours / theirs).toFixed(2)} (${ours.toFixed(0)} ${unit} / ${theirs.toFixed(0)} ${unit})`);
  };
  compare('loaded before the first root shows, compressed / bare toolkit', 'kilobytes', 'kB');
  compare('opening the page to the first text / bare toolkit', 'opening', 'ms');
  console.log(`mounting a root to its first themed text: ${typical(layer, 'mounting').toFixed(0)} ms`);
};
