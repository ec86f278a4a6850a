// `npm test`: everything that must hold before a change lands. Ends non-zero when anything fails.
import { spawn } from 'node:child_process';
import { mkdirSync, readFileSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import { expoSettings, installBrowser, installPackages, root } from './setup.mjs';

installPackages();
installBrowser();

const results = join(root, '.cache/results');
rmSync(results, { recursive: true, force: true });
mkdirSync(results, { recursive: true });

const env = { ...process.env, ...expoSettings };

const LINT = 'formatting and lint';

const failures = [];

/** Runs a check and shows its output when it is done, so that checks side by side don't mix their lines. */
const check = (name, command, ...args) =>
  new Promise((resolve) => {
    const started = Date.now();
    const child = spawn(command, args, { cwd: root, env });
    const output = [];
    child.stdout.on('data', (chunk) => output.push(chunk));
    child.stderr.on('data', (chunk) => output.push(chunk));
    child.on('close', (code) => {
      const seconds = ((Date.now() - started) / 1000).toFixed(1);
      const failed = code !== 0;
      console.log(`${failed ? '✗' : '✓'} ${name} (${seconds} s)`);
      if (failed) {
        failures.push(name);
        console.log(Buffer.concat(output).toString());
      }
      resolve(!failed);
    });
  });

const inTurn = async (...checks) => {
  for (const next of checks) if (!(await next())) return false;
  return true;
};

await Promise.all([
  check(LINT, 'npx', 'biome', 'ci', '--colors=off', '.'),
  check('types', 'npx', 'tsc', '--noEmit'),
  check('GraphQL documents', 'node', 'tools/graphql/generate.mjs', '--check'),
  check('unit tests', 'npx', 'jest', '--json', `--outputFile=${join(results, 'unit.json')}`, '--silent'),
  inTurn(
    () => check('browser build', 'npx', 'expo', 'export', '--platform', 'web', '--output-dir', 'dist/web'),
    () => check('browser tests', 'npx', 'playwright', 'test', '--config', 'e2e/playwright.config.mjs'),
  ),
  inTurn(
    () => check('device build', 'node', 'tools/device.mjs'),
    () => check('device tests', 'npx', 'playwright', 'test', '--config', 'e2e/device/playwright.config.mjs'),
  ),
]);

const readResult = (name) => {
  try {
    return JSON.parse(readFileSync(join(results, name), 'utf8'));
  } catch {
    return undefined; // The runner ended before it could write; its check has failed then.
  }
};
const unit = readResult('unit.json');
const others = ['browser.json', 'device.json'].map((name) => readResult(name)?.stats);
const sum = (first, key) => others.reduce((total, stats) => total + (stats?.[key] ?? 0), first ?? 0);
const passed = sum(unit?.numPassedTests, 'expected');
const failed = sum(unit?.numFailedTests, 'unexpected');

if (failures.length > 0) console.log(`\nFailed: ${failures.join('; ')}`);
if (failures.includes(LINT)) console.log('"npm run fix" mends formatting and the order of imports.');
console.log(`\n${passed} passed, ${failed} failed`);
process.exit(failures.length > 0 ? 1 : 0);
