// `npm run bundle`: what the native apps load, with source maps beside it. They also leave a fifth out of the bundle.
import { expoSettings, installPackages, root, run } from './setup.mjs';

installPackages();
const platforms = ['android', 'ios'].flatMap((platform) => ['--platform', platform]);
run('npx', ['expo', 'export', ...platforms, '--source-maps', '--output-dir', 'dist/host'], {
  cwd: root,
  env: { ...process.env, ...expoSettings },
});
