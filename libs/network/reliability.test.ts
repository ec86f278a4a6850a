/*
 * Sends 400 calls, half over REST and half over GraphQL, through a fake `fetch` that answers,
 * refuses, breaks or hangs at random, while the tokens last only seconds and their refresh
 * sometimes fails. Seeded numbers and fake timers make the run repeatable. The fake network and
 * the fake host count what they see in `sent`, `outcomes` and `mostAtOnce`, and the assertions
 * read these counts after all calls have settled.
 */
import { gql } from '@apollo/client';
import { setupListeners } from '@bridge/repositories/setupListeners';
import { trace } from '@opentelemetry/api';
import { issueAuth } from '@simulator/cast';
import { host } from '@simulator/testing/host';
import { setMockTracerProvider } from '../tracing/storedProvider';
import { graphQLClient } from './graphql/client';
import { getInternalFetch } from './rest/fetchClient';

const CUSTOMER = 'active~reliability';
const CALLS = 400;
const query = gql`query GetCustomer($call: Int) { customer(call: $call) { id } }`;

/** The same unlucky afternoon on every run (mulberry32). */
const createRandom = (seed: number) => () => {
  seed = (seed + 0x6d2b79f5) | 0;
  let mixed = Math.imul(seed ^ (seed >>> 15), 1 | seed);
  mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
  // `>>> 0` makes the 32-bit result unsigned, so the quotient is at least 0 and below 1.
  return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
};

it('settles every call on a bad connection, with one refresh at a time and no call sent more than twice', async () => {
  for (const level of ['debug', 'error'] as const) jest.spyOn(console, level).mockImplementation();
  jest.useFakeTimers();
  const random = createRandom(20270101);
  const wait = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

  setMockTracerProvider(trace.getTracerProvider());
  const sent = new Map<string, number>();
  const outcomes = { ok: 0, refused: 0, broken: 0, late: 0 };
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (input, init) => {
    const { variables } = JSON.parse(String(init?.body ?? '{}'));
    // A GraphQL call is told by its variables, a REST call by its address, which carries `call=`
    // with its number. A repeated send therefore counts under the same key.
    const call = variables ? `operation ${variables.call}` : String(input);
    sent.set(call, (sent.get(call) ?? 0) + 1);

    const luck = random();
    if (luck < 0.1) {
      outcomes.late += 1;
      // Nothing but the abort signal settles this promise, so a late call ends only through the
      // client's time limit.
      return new Promise((_, reject) => {
        init?.signal?.addEventListener('abort', () =>
          reject(Object.assign(new Error('Aborted'), { name: 'AbortError' })),
        );
      });
    }
    await wait(random() * 7000);
    if (luck < 0.35) outcomes.refused += 1;
    else if (luck < 0.5) outcomes.broken += 1;
    else outcomes.ok += 1;
    const status = luck < 0.35 ? 401 : luck < 0.5 ? 500 : 200;
    return Response.json({ data: { customer: { __typename: 'Customer', id: '1' } } }, { status });
  });

  let running = 0;
  let mostAtOnce = 0;
  const refresh = jest.fn(async () => {
    running += 1;
    mostAtOnce = Math.max(mostAtOnce, running);
    await wait(random() * 3000);
    // Counted down before the possible throw, so a failed refresh doesn't look as if it were still
    // running.
    running -= 1;
    if (random() < 0.2) throw new Error('The host is offline');
    host.push('auth', { authToken: issueAuth(CUSTOMER, { lifetime: 65 }) }); // Good for five seconds.
  });

  await setupListeners();
  host.signIn(CUSTOMER);
  host.answer('updateRefreshAuthToken', refresh);

  const calls = Array.from({ length: CALLS }, async (_, call) => {
    await wait(random() * 20_000);
    return call % 2 === 0
      ? getInternalFetch()('/api/plans', ['customer.plans'], { query: { call } })
      : graphQLClient.query({ query, variables: { call }, fetchPolicy: 'no-cache' });
  });
  // Attached before the clock moves, so that calls which fail meanwhile already have a handler.
  const settled = Promise.allSettled(calls);
  await jest.advanceTimersByTimeAsync(60_000);

  const results = await settled;
  const failures = new Set(results.flatMap((result) => (result.status === 'rejected' ? [result.reason.name] : [])));
  expect(results).toHaveLength(CALLS);
  // Equality works both ways: each of these names must occur, and an unexpected one such as
  // `CustomerGoneError` fails the test.
  expect(failures).toEqual(new Set(['FetchError', 'TimeoutError', 'ServerError', 'GraphQLTimeoutError', 'Error']));
  expect(refresh.mock.calls.length).toBeGreaterThan(5);
  expect(mostAtOnce).toBe(1);
  expect(Math.max(...sent.values())).toBe(2);
  // Guards the test itself: the rarest outcome, `late`, takes a tenth of the draws, roughly 40 in
  // 400 sends.
  expect(Math.min(...Object.values(outcomes))).toBeGreaterThan(20);
});
