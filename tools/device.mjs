// The bundle that phones load, for the tests in it and for `simulator/device/open.ts`. Left readable,
// so that an error names its place.
import { spawn } from 'node:child_process';
import { mkdirSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import { expoSettings, installPackages, root } from './setup.mjs';

installPackages();
const folder = join(root, 'dist/device');
rmSync(folder, { recursive: true, force: true });

const embed = (platform) =>
  new Promise((resolve) => {
    mkdirSync(join(folder, platform), { recursive: true });
    const files = ['--bundle-output', join(folder, `${platform}.js`), '--assets-dest', join(folder, platform)];
    const build = ['--platform', platform, '--entry-file', 'index.ts', '--dev', 'false', '--minify', 'false', ...files];
    spawn('npx', ['expo', 'export:embed', ...build], {
      cwd: root,
      stdio: 'inherit',
      env: { ...process.env, ...expoSettings },
    }).on('close', resolve);
  });

const codes = await Promise.all(['android', 'ios'].map(embed));
process.exit(Math.max(...codes));
