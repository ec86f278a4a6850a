import { createContext, runInContext, type Script } from 'node:vm';
import { getMissingBuiltIns, takeAway } from '../missingBuiltIns';
import type { Clock } from './clock';
import type { Platform } from './models';

interface Options {
  platform: Platform;
  clock: Clock;
  /** Built-ins that stay, though the phones' engine lacks them. */
  keep?: readonly string[];
  onError: (error: unknown) => void;
}

type Task = (...values: unknown[]) => unknown;

/** A JavaScript engine of its own, without what the phones' engine lacks, and with the phone's time in place of ours. */
export const createEngine = ({ platform, clock, keep, onError }: Options) => {
  const context = createContext();
  const world = runInContext('globalThis', context);
  takeAway(getMissingBuiltIns(platform, keep), world);

  const guard =
    <Values extends unknown[], Answer>(task: (...values: Values) => Answer) =>
    (...values: Values) => {
      try {
        return task(...values);
      } catch (error) {
        onError(error);
        return undefined;
      }
    };
  const later =
    (add: (task: () => void, delay?: number) => number) =>
    (task: Task, delay?: number, ...values: unknown[]) =>
      add(
        guard(() => void task(...values)),
        delay,
      );
  const now = clock.now;

  Object.assign(world, {
    Date: new Proxy(world.Date, {
      construct: (Day, values, target) => Reflect.construct(Day, values.length > 0 ? values : [now()], target),
      get: (Day, key) => (key === 'now' ? now : Reflect.get(Day, key)),
    }),
    setTimeout: later(clock.add),
    setInterval: later(clock.repeat),
    setImmediate: later((task) => clock.add(task)),
    requestAnimationFrame: (task: Task) => later(clock.add)(() => task(clock.passed()), 16),
    queueMicrotask: (task: () => void) => queueMicrotask(guard(task)),
    clearTimeout: clock.remove,
    clearInterval: clock.remove,
    clearImmediate: clock.remove,
    cancelAnimationFrame: clock.remove,
    nativePerformanceNow: clock.passed,
    // React Native makes its own of `nativeLoggingHook`.
    console: undefined,
    nativeLoggingHook: (message: string, level: number) => {
      // Its flags come from native code; without it each one reports that it took its default.
      if (level >= 3 && !message.includes('Could not access feature flag')) onError(message);
    },
    HermesInternal: {
      getRuntimeProperties: () => ({}),
      hasPromise: () => true,
      enablePromiseRejectionTracker: () => undefined,
    },
  });

  return {
    guard,
    install: (globals: object) => void Object.assign(world, globals),
    run: (script: Script) => guard(() => script.runInContext(context))(),
    /** Each engine has its own objects, and some libraries know theirs by it. */
    bringIn: (value: unknown): unknown =>
      typeof value === 'object' && value !== null ? world.JSON.parse(JSON.stringify(value)) : value,
  };
};
