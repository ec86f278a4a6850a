// Installs what this machine lacks; plain Node, since it runs before there are any packages.
import { execFileSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import { delimiter, join } from 'node:path';

export const root = join(import.meta.dirname, '..');

export const run = (command, args, options = {}) =>
  execFileSync(command, args, { cwd: root, stdio: 'inherit', ...options });

/** Keeps Expo from sending usage data and from rewriting tsconfig.json. */
export const expoSettings = { EXPO_NO_TELEMETRY: '1', EXPO_NO_TYPESCRIPT_SETUP: '1' };

const read = (path) => (existsSync(path) ? JSON.parse(readFileSync(path, 'utf8')).packages : {});

/** npm keeps a copy of what it installed; optional packages of other systems are missing there. */
const isInstalled = () => {
  const installed = read(join(root, 'node_modules/.package-lock.json'));
  return Object.entries(read(join(root, 'package-lock.json'))).every(
    ([path, { version, optional }]) => path === '' || optional || installed[path]?.version === version,
  );
};

export const installPackages = () => {
  if (isInstalled()) return;
  console.log('Installing packages …');
  run('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error']);
};

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

/** The browser on the PATH. */
export const findBrowser = () =>
  (process.env.PATH ?? '')
    .split(delimiter)
    .flatMap((folder) => names.map((name) => join(folder, name)))
    .find(existsSync);

const tryRun = (command, args) => {
  try {
    run(command, args);
    return true;
  } catch {
    return false;
  }
};

/** The browser for tests: the one on the PATH, else Debian's when root, else the test runner's own (no path then). */
export const installBrowser = () => {
  const found = findBrowser();
  if (found) return found;
  console.log('Installing a browser …');
  const isRoot = process.getuid?.() === 0;
  if (isRoot && tryRun('apt-get', ['update', '-qq']) && tryRun('apt-get', ['install', '-yqq', 'chromium'])) {
    return findBrowser();
  }
  run('npx', ['playwright', 'install', 'chromium']);
  return undefined;
};
