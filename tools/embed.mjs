import { spawn } from 'node:child_process';
import { mkdirSync } from 'node:fs';
import { dirname } from 'node:path';
import { expoSettings, root } from './setup.mjs';

/** Builds what an app of that platform embeds: the bundle, and its pictures where the app asks for them. */
export const embed = ({ platform, bundle, pictures, options }) =>
  new Promise((resolve, reject) => {
    for (const folder of [dirname(bundle), pictures]) mkdirSync(folder, { recursive: true });
    const files = ['--bundle-output', bundle, '--assets-dest', pictures];
    const build = ['--platform', platform, '--entry-file', 'index.ts', '--dev', 'false', ...files, ...options];
    spawn('npx', ['expo', 'export:embed', ...build], {
      cwd: root,
      stdio: 'inherit',
      env: { ...process.env, ...expoSettings },
    }).on('close', (code) => (code === 0 ? resolve() : reject(new Error(`The build for ${platform} failed`))));
  });
