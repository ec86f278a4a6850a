// `npm run bench`: one line for each figure, as a ratio wherever that is possible, so that machines can be compared.
import { spawnSync } from 'node:child_process';
import { countModules } from './bench/modules.mjs';
import { measureStartup } from './bench/startup.mjs';
import { measureStorefront } from './bench/storefront.mjs';
import { measureWaiting } from './bench/waiting.mjs';
import { installBrowser, installPackages, root, run } from './setup.mjs';

installPackages();
const browser = installBrowser();

const jest = ['node_modules/jest/bin/jest.js', '-i', '-c', 'tools/bench/jest.config.js'];
const { status, stderr } = spawnSync(process.execPath, jest, { cwd: root, stdio: ['ignore', 'inherit', 'pipe'] });
if (status !== 0) {
  console.error(stderr.toString());
  process.exit(1);
}

run('node', ['tools/device.mjs'], { stdio: 'ignore' });
run('npx', ['tsx', 'tools/bench/device.ts']);
await countModules(browser);
await measureStartup(browser);
await measureStorefront(browser);
await measureWaiting(browser);
