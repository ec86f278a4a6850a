// `npm run bench`: what a phone works until a screen is of use, and what a customer waits for.
import { build } from './bench/serve.mjs';
import { measureWaiting } from './bench/waiting.mjs';
import { installBrowser, installPackages, run } from './setup.mjs';

installPackages();
const browser = installBrowser();

run('node', ['tools/device.mjs'], { stdio: 'ignore' });
run('npx', ['tsx', 'tools/bench/device.ts']);
build();
await measureWaiting(browser);
