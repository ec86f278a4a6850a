import './host';
import { timeoutManager } from '@tanstack/react-query';
import { getMissingBuiltIns, takeAway } from '../missingBuiltIns';
import { installNetwork } from './network';

installNetwork();
takeAway(getMissingBuiltIns('ios', ['WebAssembly'])); // The test of the drawings measures with it.

// React Native's clock for tests counts from the epoch but doesn't say so; the times of spans need it.
Object.assign(performance, { timeOrigin: 0 });

// The query cache forgets a finished mutation after five minutes; the test run need not wait for that.
const unreferenced =
  <Provider extends 'setTimeout' | 'setInterval'>(name: Provider) =>
  (callback: () => void, delay: number) => {
    const timer = globalThis[name](callback, delay);
    timer.unref?.();
    return timer;
  };
timeoutManager.setTimeoutProvider({
  setTimeout: unreferenced('setTimeout'),
  clearTimeout: (timer) => clearTimeout(timer as NodeJS.Timeout),
  setInterval: unreferenced('setInterval'),
  clearInterval: (timer) => clearInterval(timer as NodeJS.Timeout),
});
