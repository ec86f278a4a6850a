// Builds what a host embeds for one platform: the bundle, and its pictures where the app asks for them.
import { mkdirSync } from 'node:fs';
import { dirname } from 'node:path';
import { expoSettings, run } from './setup.mjs';

export const embed = ({ platform, bundle, pictures, options }) => {
  for (const folder of [dirname(bundle), pictures]) mkdirSync(folder, { recursive: true });
  const output = ['--bundle-output', bundle, '--assets-dest', pictures];
  const build = ['--platform', platform, '--entry-file', 'index.ts', '--dev', 'false', ...output, ...options];
  run('npx', ['expo', 'export:embed', ...build], { env: { ...process.env, ...expoSettings } });
};
