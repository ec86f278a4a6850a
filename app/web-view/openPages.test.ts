/*
 * Checks that the shared cookie store ends up with the cookies of the open pages and no others.
 * One test uses fake time to follow a clearing that hangs; the other lets fast-check make up
 * sequences of opening, closing, signing in and out and waiting, on a store of varying speed. The
 * list of open pages and the simulated store outlive a single run, so runs must close their pages
 * and put back the store operations they replaced.
 */
import { setupListeners } from '@bridge/repositories/setupListeners';
import { cookieManager, cookies } from '@simulator/testing/cookieManager';
import { host } from '@simulator/testing/host';
import fc from 'fast-check';
import { resetCustomerStores } from '../sign-out/onSignOut';
import { CookieNames } from './cookieNames';
import { openPage } from './openPages';

const OURS = 'https://www.korvane.example';
const FOREIGN = 'https://www.elsewhere.example';

type Step = { open: string } | { close: number } | { signIn: boolean } | { wait: true };

/**
 * The address with a port and path shares its cookies with the plain one. An index to close may
 * lie beyond the open pages, and then nothing happens.
 */
const step: fc.Arbitrary<Step> = fc.oneof(
  fc.record({ open: fc.constantFrom(OURS, `${OURS}:8443/program?week=1`, FOREIGN) }),
  fc.record({ close: fc.nat(4) }),
  fc.record({ signIn: fc.boolean() }),
  fc.constant<Step>({ wait: true }),
);

/**
 * Needs real timers: the delays of `slowDown` are promise turns, which run out before a timer
 * fires.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve, 5));

/** Makes the device's store take its time, differently for each operation. */
const slowDown = (delays: number[]) => {
  const { set, clearAll } = cookieManager;
  let operations = 0;
  const wait = async () => {
    // The delays repeat across both operations: with [0, 3] the first waits 0 turns, the second 3,
    // the third 0 again.
    const turns = delays[operations++ % delays.length] ?? 0;
    for (let turn = 0; turn < turns; turn += 1) await Promise.resolve();
  };
  cookieManager.set = (...cookie) => wait().then(() => set(...cookie));
  cookieManager.clearAll = () => wait().then(clearAll);
  return () => Object.assign(cookieManager, { set, clearAll });
};

const { MOBILE_VIEW, KYX_MOBILE_VIEW, AUTH } = CookieNames;

/**
 * The names are listed alphabetically, since `readCookies` sorts them. Two open addresses of one
 * origin fall together into a single entry.
 */
const getExpectedCookies = (addresses: string[], isSignedIn: boolean) => {
  const forEverybody = [KYX_MOBILE_VIEW, MOBILE_VIEW];
  const forOurs = isSignedIn ? [AUTH, ...forEverybody] : forEverybody;
  return Object.fromEntries(
    addresses.map((address) => (address.startsWith(OURS) ? [OURS, forOurs] : [FOREIGN, forEverybody])),
  );
};

const readCookies = () => Object.fromEntries([...cookies].map(([origin, set]) => [origin, [...set.keys()].sort()]));

it('sets the cookies of a page after 2 seconds when the device does not finish emptying the store', async () => {
  jest.spyOn(console, 'debug').mockImplementation();
  await setupListeners();
  jest.useFakeTimers();
  const { clearAll } = cookieManager;
  let end = () => {};
  cookieManager.clearAll = () => new Promise((resolve) => (end = () => resolve(clearAll())));
  // Closing at once queues a clearing, which hangs here. The next page's cookies have to wait
  // behind it until the queue gives up on it.
  openPage(OURS).close();
  const page = openPage(OURS);
  await jest.advanceTimersByTimeAsync(1999);
  expect(readCookies()).toEqual({});
  await jest.advanceTimersByTimeAsync(1);
  expect(readCookies()).toEqual(getExpectedCookies([OURS], false));

  // The real clearing is put back before the hanging one ends, because a renewal on iOS clears a
  // second time and would hang again. The late clearing does empty the store, but the renewal then
  // gives the open page its cookies back.
  Object.assign(cookieManager, { clearAll });
  end();
  await jest.advanceTimersByTimeAsync(0);
  expect(readCookies()).toEqual(getExpectedCookies([OURS], false));
  page.close();
  await jest.advanceTimersByTimeAsync(0);
  jest.useRealTimers();
});

it('leaves exactly the cookies of the pages still open, however slow the store and whatever closes meanwhile', async () => {
  jest.spyOn(console, 'debug').mockImplementation();
  await setupListeners();

  const followSteps = async (steps: Step[], delays: number[]) => {
    const restoreSpeed = slowDown(delays);
    host.signIn('active');
    await settle();
    let isSignedIn = true;
    const open: { address: string; close: () => void }[] = [];

    try {
      for (const action of steps) {
        if ('open' in action) open.push({ address: action.open, close: openPage(action.open).close });
        else if ('close' in action) open.splice(action.close, 1)[0]?.close();
        else if ('wait' in action) await settle();
        else {
          isSignedIn = action.signIn;
          if (isSignedIn) host.signIn('active');
          else host.signOut();
          // Also gives the open pages the cookies of a customer who has just signed in.
          resetCustomerStores();
        }
      }
      await settle();
      const addresses = open.map(({ address }) => address);
      expect(readCookies()).toEqual(getExpectedCookies(addresses, isSignedIn));
    } finally {
      // Runs after a failure too, since fast-check repeats the property with smaller steps and a
      // page left open would spoil those runs.
      for (const page of open) page.close();
      await settle();
      restoreSpeed();
    }
    expect(readCookies()).toEqual({});
  };

  const delays = fc.array(fc.nat(4), { minLength: 1, maxLength: 8 });
  await fc.assert(fc.asyncProperty(fc.array(step, { maxLength: 12 }), delays, followSteps), { numRuns: 60 });
});
