import { execFileSync } from 'node:child_process';

const floors = ['bridge', 'graphql', 'libs', 'app', 'shop', 'features'];

// The linter watches over imports but not over `require`, with which modules are loaded late.
it('no require reaches for a higher floor', () => {
  const lines = execFileSync('git', ['grep', '-nE', "require\\('(@|(\\.\\./)+)[a-z]+/", '--', ...floors], {
    encoding: 'utf8',
  });
  const upwards = lines.split('\n').filter((line) => {
    const [, from = '', to = ''] = /^([a-z]+)\/.*require\('(?:@|(?:\.\.\/)+)([a-z]+)\//.exec(line) ?? [];
    return floors.indexOf(to) > floors.indexOf(from) && !/\.test\.tsx?:/.test(line);
  });
  expect(upwards).toEqual([]);
});
