import { host } from '@simulator/testing/host';
import { SharedModulesEventEmitter } from '../events';
import { queryClient } from '../queryClient';
import { AppConfigDataAccess } from './appConfig';
import { repositoryQueryKey } from './keys';
import { onMarketChange } from './marketChange';
import { NavigationBarDataAccess } from './navigationBar';
import { PlanDataAccess } from './plan';
import { setupListeners } from './setupListeners';

const cached = (repository: string) => queryClient.getQueryData(repositoryQueryKey(repository));
const requestsFor = (repository: string) =>
  host.events.filter(({ name, argument }) => name === 'getRepository' && argument?.repository === repository);

/** Lets the host answer what was sent so far. */
const hostAnswers = () => jest.advanceTimersByTimeAsync(0);

beforeEach(() => {
  jest.useFakeTimers();
  for (const level of ['debug', 'warn', 'error'] as const)
    jest.spyOn(console, level).mockImplementation(() => undefined);
  queryClient.clear();
  host.events.length = 0;
  host.answers.clear();
});

afterEach(() => jest.useRealTimers());

it('keeps every pushed record, known or not, so that readers need not ask', async () => {
  await setupListeners();
  await hostAnswers();
  host.push('somethingNew', { value: 1 });

  expect(cached('somethingNew')).toEqual({ value: 1 });
  await expect(AppConfigDataAccess.queries.getBaseUrlFromQueryClient()).resolves.toBe('http://gateway.test');
  expect(requestsFor('appConfig')).toHaveLength(0);
});

it('replaces its listener when it is set up again', async () => {
  const addListener = jest.spyOn(SharedModulesEventEmitter, 'addListener');
  await setupListeners();
  const remove = jest.spyOn(addListener.mock.results[0]?.value, 'remove');
  await setupListeners();

  expect(remove).toHaveBeenCalledTimes(1);
  expect(host.events.map(({ name }) => name)).toEqual(['startListening', 'startListening']);
});

it.each([
  ['no record at all', { repository: 'plan' }],
  ['broken JSON', { repository: 'plan', data: '{"authToken":{"access_token":"secret-1' }],
  ['a record that is null', { repository: 'appConfig', data: 'null' }],
])('survives a push with %s, and takes the next good one', async (_, event) => {
  await setupListeners();
  await hostAnswers();
  host.emit('setRepository', event as never);
  host.push('plan', { planId: 'p1', subscriptionId: 's1' });

  expect(cached('plan')).toEqual({ planId: 'p1', subscriptionId: 's1' });
  expect(JSON.stringify(jest.mocked(console.error).mock.calls)).not.toContain('secret-1');
});

it('reads null as nobody signed in, and as no plan', async () => {
  await setupListeners();
  host.signIn('active');
  for (const repository of ['auth', 'plan']) host.emit('setRepository', { repository, data: 'null' });
  expect([cached('auth'), cached('plan')]).toEqual([{}, {}]);
  host.signOut();
});

describe('reading a repository that was not pushed', () => {
  const read = () => NavigationBarDataAccess.fetch();

  it('asks the host once and waits through other pushes', async () => {
    const reading = PlanDataAccess.fetch();
    host.push('navigationBar', { lastShowRequestTimestamp: 3 });
    await hostAnswers();

    await expect(reading).resolves.toEqual(host.state.repositories.plan);
    expect(requestsFor('plan')).toHaveLength(1);
    expect(console.warn).not.toHaveBeenCalled();
  });

  it.each([
    ['an older record', '{"locale":"de-DE"}'],
    ['a broken record', '{"locale":'],
  ])('keeps what is pushed right after %s', async (_, data) => {
    for (const event of ['startListening', 'getRepository']) host.silence(event);
    await setupListeners();
    const reading = AppConfigDataAccess.queries.getCurrentLocale();
    host.emit('setRepository', { repository: 'appConfig', data });
    host.emit('setRepository', { repository: 'appConfig', data: '{"locale":"fr-FR"}' });

    await expect(reading).resolves.toBe('fr-FR');
    expect(cached('appConfig')).toEqual({ locale: 'fr-FR' });
  });

  it('reports a change of market when a late host names another than the initial state', async () => {
    for (const event of ['startListening', 'getRepository']) host.silence(event);
    await setupListeners();
    const reading = AppConfigDataAccess.queries.getCurrentLocale();
    await jest.advanceTimersByTimeAsync(2000);
    await expect(reading).resolves.toBe('en-US');

    const follow = jest.fn();
    const stop = onMarketChange(follow);
    for (const country of ['DE', 'DE']) host.push('appConfig', { country, locale: 'de-DE' });
    expect(follow).toHaveBeenCalledTimes(1);
    stop();
  });

  it.each([
    ['is silent', () => host.silence('getRepository')],
    [
      'rejects',
      () =>
        host.answer('getRepository', () => {
          throw new Error('no');
        }),
    ],
  ])(
    'falls back after 2000 ms when the host %s: to the cached record, else to the initial state',
    async (_, misbehave) => {
      misbehave();
      const first = read();
      await jest.advanceTimersByTimeAsync(2000);
      await expect(first).resolves.toEqual({ lastShowRequestTimestamp: 0 });

      queryClient.setQueryData(repositoryQueryKey('navigationBar'), { lastShowRequestTimestamp: 7 });
      const second = read();
      await jest.advanceTimersByTimeAsync(2000);
      await expect(second).resolves.toEqual({ lastShowRequestTimestamp: 7 });
    },
  );

  it('settles with the initial state when something malformed arrives', async () => {
    host.silence('getRepository');
    const reading = read();
    host.emit('setRepository', { nonsense: true } as never);
    await expect(reading).resolves.toEqual({ lastShowRequestTimestamp: 0 });
  });
});
