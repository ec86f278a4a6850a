/*
 * Supplies the globals through which Reanimated and Worklets reach their native side, and takes
 * the animation timestamp from the phone's clock.
 */
import type { Clock } from './clock';

/** Animations run on a thread of their own, which isn't there: styles stay at their first value. */
export const createAnimations = (clock: Clock) => {
  const noFlags = { getStaticFeatureFlag: () => false };
  // An unlisted name yields a function: `foo()` returns `{ key: 'foo' }`, an object that callers
  // can hold on to.
  const createReferences = (known: Record<string, unknown>) =>
    new Proxy(known, { get: (_, key: string) => known[key] ?? (() => ({ key })), has: () => true });
  return {
    __workletsModuleProxy: createReferences({
      ...noFlags,
      scheduleOnUI: () => undefined,
      executeOnUIRuntimeSync: () => undefined,
    }),
    __reanimatedModuleProxy: createReferences({
      ...noFlags,
      // Callers get a number here, where an unlisted name would give them an object.
      registerSensor: () => -1,
      getSettledUpdates: () => [],
    }),
    __RUNTIME_KIND: 1,
    _WORKLET: false,
    _IS_FABRIC: true,
    _REANIMATED_IS_REDUCED_MOTION: false,
    _REANIMATED_VERSION_CPP: '4.3.1',
    _WORKLETS_VERSION_CPP: '0.8.3',
    _getAnimationTimestamp: clock.passed,
  };
};
