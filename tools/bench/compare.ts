import { performance } from 'node:perf_hooks';

const ROUNDS = 60;
const WARM_UP = 6;

const time = (run: () => void) => {
  const start = performance.now();
  run();
  return performance.now() - start;
};

/** The lower quartile: what a run takes when nothing else on the machine is in its way. */
const typical = (times: number[]) => [...times].sort((a, b) => a - b)[Math.floor(times.length / 4)] as number;

/** Prints how many times longer one run takes than the other, and how many it may. They take turns at going first. */
export const compare = (name: string, measured: () => void, baseline: () => void, limit: number) => {
  const runs = [
    { run: measured, times: [] as number[] },
    { run: baseline, times: [] as number[] },
  ] as const;

  for (let round = -WARM_UP; round < ROUNDS; round++) {
    for (const { run, times } of round % 2 ? runs : runs.toReversed()) {
      const duration = time(run);
      if (round >= 0) times.push(duration);
    }
  }

  const ratio = typical(runs[0].times) / typical(runs[1].times);
  process.stdout.write(`${name}: ${ratio.toFixed(2)} (limit ${limit})\n`);
};
