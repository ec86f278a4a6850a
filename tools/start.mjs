// `npm start`: the simulator, with the layer in it and the stand-in gateway behind it, at one address.
import { spawn } from 'node:child_process';
import { expoSettings, installPackages, root } from './setup.mjs';

installPackages();

const port = process.env.PORT ?? '8081';
console.log(`\nThe simulator opens at http://localhost:${port}\n`);

const server = spawn(process.execPath, ['node_modules/expo/bin/cli', 'start', '--offline', '--port', port], {
  cwd: root,
  stdio: 'inherit',
  env: { ...process.env, ...expoSettings, BROWSER: 'none' },
});
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => server.kill(signal));
server.on('exit', (code) => process.exit(code ?? 0));
