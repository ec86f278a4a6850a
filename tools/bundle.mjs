// `npm run bundle`: what the native apps embed, with source maps beside it. `-- --trial` builds with the simulator's
// settings what the environment lacks.
import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { parseEnv } from 'node:util';
import { embed } from './embed.mjs';
import { installPackages, root } from './setup.mjs';

const isTrial = process.argv.includes('--trial');

const findFault = ([name, standIn]) => {
  const value = process.env[name];
  if (!value) return `${name} is missing`;
  return value === standIn || value.includes('.example') ? `${name} has a stand-in value: ${value}` : [];
};
const faults = Object.entries(parseEnv(readFileSync(join(root, '.env'), 'utf8'))).flatMap(findFault);
if (faults.length > 0) {
  console.log(faults.join('\n'));
  console.log(
    isTrial
      ? '\nA trial: this bundle talks to made-up addresses. Never release it.\n'
      : '\nA release needs its own settings: docs/host-contract.md tells what they are. To try the build, add "-- --trial".',
  );
  if (!isTrial) process.exit(1);
}

// A release is built from its sources alone: the bundler keeps what it has built among the temporary files.
if (!isTrial) {
  const temporary = mkdtempSync(join(tmpdir(), 'release-'));
  process.env.TMPDIR = temporary;
  process.on('exit', () => rmSync(temporary, { recursive: true, force: true }));
}

installPackages();
const folder = join(root, 'dist/host');
rmSync(folder, { recursive: true, force: true });

for (const [platform, bundle, pictures] of [
  ['android', 'android/assets/index.android.bundle', 'android/res'],
  ['ios', 'ios/main.jsbundle', 'ios'],
]) {
  const options = ['--bytecode', '--sourcemap-output', join(folder, `${platform}.map`)];
  await embed({ platform, bundle: join(folder, bundle), pictures: join(folder, pictures), options });
}
