import { defineConfig } from '@playwright/test';

/** The bundle that phones load, in Node: no browser, no server. The phone's own time makes waiting needless. */
export default defineConfig({
  testDir: '.',
  outputDir: '../../.cache/device-tests',
  fullyParallel: true,
  workers: 2,
  timeout: 300_000,
  reporter: [['line'], ['json', { outputFile: '../../.cache/results/device.json' }]],
  projects: ['ios', 'android'].map((platform) => ({ name: platform, use: { platform } })),
});
