/*
 * Exports the web bundle into a cache folder and starts a child process that serves it, on port
 * 4174 unless PORT is set.
 */
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { join } from 'node:path';
import { expoSettings, root, run } from '../setup.mjs';

const folder = join(root, '.cache/bench');
export const port = process.env.PORT ?? '4174';

export const build = () =>
  run(process.execPath, ['node_modules/expo/bin/cli', 'export', '--platform', 'web', '--output-dir', folder], {
    env: { ...process.env, ...expoSettings, QUIET_REACT: '1' },
    stdio: ['ignore', 'ignore', 'inherit'],
  });

/** Serves the last build together with the gateway; `kill` ends it. */
export const serve = async () => {
  const args = ['--import', 'tsx', 'simulator/server/serve.ts', '--port', port, '--folder', folder];
  const server = spawn(process.execPath, args, { cwd: root, stdio: ['ignore', 'pipe', 'inherit'] });
  // Waits for the server's first output as the sign that it is up, which is why stdout is piped
  // above.
  await once(server.stdout, 'data');
  return server;
};
