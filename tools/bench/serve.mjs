import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { expoSettings, root, run } from '../setup.mjs';

export const port = process.env.PORT ?? '4174';

const settings = (extra) => ({
  env: { ...process.env, ...expoSettings, QUIET_REACT: '1', ...extra },
  stdio: ['ignore', 'ignore', 'inherit'],
});

export const expo = (args, environment) =>
  run(process.execPath, ['node_modules/expo/bin/cli', ...args], settings(environment));

/** Serves a browser build together with the gateway; `kill` ends it. */
export const serve = async (folder) => {
  const args = ['--import', 'tsx', 'simulator/server/serve.ts', '--port', port, '--folder', folder];
  const server = spawn(process.execPath, args, { cwd: root, stdio: ['ignore', 'pipe', 'inherit'] });
  await once(server.stdout, 'data');
  return server;
};

/** Runs in the page: marks the moment when its first text stands there. */
export const watchForText = () => {
  const observer = new MutationObserver(() => {
    if (!document.getElementById('root')?.textContent) return;
    performance.mark('first text');
    observer.disconnect();
  });
  observer.observe(document, { childList: true, subtree: true, characterData: true });
};
