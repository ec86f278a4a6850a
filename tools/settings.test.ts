import { execFileSync } from 'node:child_process';
import { readFileSync } from 'node:fs';
import { parseEnv } from 'node:util';

const search = (...pattern: string[]) => {
  const shipped = ['app', 'bridge', 'features', 'libs', 'shop', ':!*.test.*', ':!*Mocks.ts'];
  try {
    return execFileSync('git', ['grep', '--untracked', ...pattern, '--', ...shipped], { encoding: 'utf8' })
      .trim()
      .split('\n');
  } catch {
    return []; // Nothing found.
  }
};

it('a release is asked for every setting that the code reads, and for no other', () => {
  const read = search('-ohE', 'process\\.env\\.EXPO_PUBLIC_\\w+').map((name) => name.replace('process.env.', ''));
  expect(read.sort()).toEqual(Object.keys(parseEnv(readFileSync('.env', 'utf8'))).sort());
});

it('nothing that ships has a made-up address of its own', () => {
  expect(search('-nE', 'https?://[a-z0-9.-]+\\.example\\b')).toEqual([]);
});
