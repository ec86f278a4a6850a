const base = require('../../jest.config.js');

// Benches run under the tests' transform and print ratios; they assert nothing.
module.exports = {
  ...base,
  rootDir: '../..',
  testMatch: ['**/tools/bench/**/*.bench.ts', '**/tools/bench/**/*.bench.tsx'],
  maxWorkers: 1,
};
