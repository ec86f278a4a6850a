// The bundle that phones load, for the tests in it and for `simulator/device/open.ts`. Left readable,
// so that an error names its place.
import { rmSync } from 'node:fs';
import { join } from 'node:path';
import { embed } from './embed.mjs';
import { installPackages, root } from './setup.mjs';

installPackages();
const folder = join(root, 'dist/device');
rmSync(folder, { recursive: true, force: true });

await Promise.all(
  ['android', 'ios'].map((platform) =>
    embed({
      platform,
      bundle: join(folder, `${platform}.js`),
      pictures: join(folder, platform),
      options: ['--minify', 'false'],
    }),
  ),
);
