/*
 * Runs the real tracing set-up against a fake `fetch` and mostly checks the JSON that would go to
 * the collector, so masking, encoding and batching are covered together. A span shows up there
 * once it has ended and its batch has gone out, hence the calls of `flush`. Apart from the last
 * test, all share one provider, one session manager and one app state listener, so a test that
 * ends the session has to start another before it returns.
 */
import { SpanKind } from '@opentelemetry/api';
import { AppState } from 'react-native';
import { getTracer } from './getTracer';
import { SessionManager } from './SessionManager';
import { setupTracing, TRACE_ENDPOINT } from './setupTracing';
import { SPAN_KEYS } from './spanKeys';

interface SentSpan {
  name: string;
  traceId: string;
  spanId: string;
  parentSpanId?: string;
  kind: number;
  attributes: { key: string; value: Record<string, unknown> }[];
  events: { name: string }[];
  links: { spanId: string }[];
  status: { code: number; message?: string };
}

/**
 * An encoded value is an object with one field named after its type, such as {"stringValue":
 * "fetch"}; this drops the wrapper. An array stays in its own `values` object.
 */
const readAttributes = ({ attributes }: Pick<SentSpan, 'attributes'>) =>
  Object.fromEntries(attributes.map(({ key, value }) => [key, Object.values(value)[0]]));

const collector = jest.fn<Promise<{ ok: boolean; status: number }>, [string, { body: string }]>();

/**
 * Counts attempts: a request that hangs or fails is listed too, because the mock records the call
 * whatever its outcome.
 */
const sentRequests = () => collector.mock.calls.map(([, { body }]) => JSON.parse(body).resourceSpans[0]);
const sentSpans = (): SentSpan[] =>
  sentRequests().flatMap(({ scopeSpans }) => scopeSpans.flatMap(({ spans }: { spans: SentSpan[] }) => spans));
const sentSpan = (name: string) => {
  const found = sentSpans().find((span) => span.name === name);
  if (!found) throw new Error(`No span ${name} was sent`);
  return found;
};

/**
 * Matches `scheduledDelayMillis` of the batch processor, so spans short of a full batch are sent
 * as well.
 */
const flush = () => jest.advanceTimersByTimeAsync(500);

const changeAppState = (state: 'active' | 'inactive' | 'background') => {
  // Replays the event to the listeners found in the mock's recorded calls; clearing that mock
  // between tests would leave none to call.
  for (const [, listener] of jest.mocked(AppState.addEventListener).mock.calls) listener(state);
};

beforeAll(() => {
  jest.useFakeTimers();
  global.fetch = collector as unknown as typeof fetch;
  jest.spyOn(console, 'debug').mockImplementation();
});

beforeEach(async () => {
  collector.mockResolvedValue({ ok: true, status: 200 });
  setupTracing();
  // Sends what the previous test left queued, such as the foreground marker of a restarted
  // session, so that `mockClear` can discard it. The clearing keeps the resolved answer set above.
  await flush();
  collector.mockClear();
});

it('sets up one provider that describes the app and sends to the fixed endpoint in batches', async () => {
  expect(setupTracing()).toBe(setupTracing());
  expect(AppState.addEventListener).toHaveBeenCalledTimes(1);

  for (let index = 0; index < 150; index++) getTracer().createEventSpan(SPAN_KEYS.USER_ACTION);
  await flush();

  // The hundredth span fills a batch and starts a request at once; the other 50 wait for the
  // timer.
  expect(collector).toHaveBeenCalledTimes(2);
  expect(collector.mock.calls[0]?.[0]).toBe(TRACE_ENDPOINT);
  const instanceIds = sentRequests().map(({ resource }) => readAttributes(resource)['application.instance.id']);
  expect(new Set(instanceIds).size).toBe(1);
  expect(readAttributes(sentRequests()[0].resource)).toMatchObject({
    'service.name': 'mobile-app',
    'telemetry.distro.name': 'shared-mobile-modules',
  });
});

it('stamps each span with its key, and lets the call win over the base attributes', async () => {
  const { startSpan, createEventSpan } = getTracer('networking-client', undefined, { squad: 'storefront', week: '1' });
  const parent = startSpan(SPAN_KEYS.FETCH, 'GET customer.info', {
    kind: SpanKind.CLIENT,
    attributes: { week: '2', 'span.key': 'forged' },
  });
  createEventSpan(SPAN_KEYS.USER_ACTION, undefined, {}, parent);
  parent.end();
  await flush();

  const sent = sentSpan('GET customer.info');
  // The call's week 2 replaces the base value 1, while the forged key loses because `startSpan`
  // sets 'span.key' last.
  expect(readAttributes(sent)).toEqual({ squad: 'storefront', week: '2', 'span.key': 'fetch' });
  // The API numbers `CLIENT` as 2, and the exporter adds 1 for the wire.
  expect(sent).toMatchObject({
    kind: 3,
    parentSpanId: SessionManager.getInstance().getSessionSpan().spanContext().spanId,
  });
  expect(sentSpan('user_action').parentSpanId).toBe(sent.spanId);
  expect(() => getTracer('')).toThrow('Tracer name is required');
});

it.each([
  ['resolves', async () => 'done', { code: 1 }],
  ['fails with an error', () => Promise.reject(new Error('Too late')), { code: 2, message: 'Too late' }],
  ['throws a text', () => Promise.reject('text'), { code: 2, message: 'Unknown error' }],
])('ends the span of work that %s', async (name, work, status) => {
  const outcome = getTracer().withSpan<unknown>(SPAN_KEYS.USER_ACTION, work, name);
  const [traced, plain] = await Promise.allSettled([outcome, work()]);
  await flush();

  expect(traced).toEqual(plain);
  expect(sentSpan(name).status).toEqual(status);
});

it('ties one session to each stretch in the foreground', async () => {
  const manager = SessionManager.getInstance();
  const first = manager.getSessionSpan().spanContext().spanId;
  // The session already runs, so 'active' starts no other, and 'inactive' isn't handled.
  changeAppState('active');
  changeAppState('inactive');
  expect(manager.getSessionSpan().spanContext().spanId).toBe(first);

  for (const key of ['a', 'b', 'a']) manager.trackMissingTranslation(key);
  manager.setSessionHasErrorBoundaryEvent();
  changeAppState('background');
  // The second background event adds another marker under the ended session but no second
  // 'session.end'.
  changeAppState('background');
  changeAppState('active');
  // The default parent is fixed when `getTracer` is called, so a tracer taken before the restart
  // would still use the first session.
  getTracer().createEventSpan(SPAN_KEYS.USER_ACTION);
  const second = manager.getSessionSpan().spanContext().spanId;
  changeAppState('background');
  await flush();

  const [firstSession, secondSession] = sentSpans().filter(({ name }) => name === SPAN_KEYS.SESSION);
  expect(readAttributes(firstSession as SentSpan)).toEqual({
    'session.id': expect.stringMatching(/^[\da-f]{8}-[\da-f]{4}-4[\da-f]{3}-[89ab][\da-f]{3}-[\da-f]{12}$/),
    'span.key': 'session',
    'session.has_error_boundary_event': true,
    'session.missing_translations_count': 3,
    'session.first_missing_translation_key': 'a',
  });
  expect(firstSession?.events.map(({ name }) => name)).toEqual(['session.end']);
  expect(readAttributes(secondSession as SentSpan)).toMatchObject({
    'session.previous_id': readAttributes(firstSession as SentSpan)['session.id'],
    'session.has_error_boundary_event': false,
    'session.missing_translations_count': 0,
  });
  expect(secondSession?.links.map(({ spanId }) => spanId)).toEqual([first]);
  expect(secondSession?.events.map(({ name }) => name)).toEqual(['session.start', 'session.end']);

  const parentsOf = (name: string) =>
    sentSpans()
      .filter((span) => span.name === name)
      .map(({ parentSpanId }) => parentSpanId);
  expect(parentsOf('session_background')).toEqual([first, first, second]);
  expect(parentsOf('session_foreground')).toEqual([second]);
  expect(parentsOf('user_action')).toEqual([second]);
  changeAppState('active');
});

it('forgets the earliest traced translation key once 5001 are kept', () => {
  const manager = SessionManager.getInstance();
  // Keys 0 to 5000 make 5,001: at the last of them the size is 5,000, not yet above the limit, so
  // `key-0` stays. The next key finds 5,001 and evicts it.
  for (let index = 0; index <= 5000; index++) manager.markTranslationKeyAsTraced(`key-${index}`);
  expect(manager.hasTracedTranslationKey('key-0')).toBe(true);

  manager.markTranslationKeyAsTraced('one-more');
  expect(['key-0', 'key-1', 'one-more'].map((key) => manager.hasTracedTranslationKey(key))).toEqual([
    false,
    true,
    true,
  ]);
});

it('sends no credential and no personal data, whatever is put on a span', async () => {
  const secrets = [
    's3cr3t',
    'ann@mail.example',
    'ann%40mail.example',
    'eyJhbGciOi.eyJzdWIi.c2lnbmF0dXJl',
    '0171 555',
    'Elm Road',
  ];
  const [token, email, encodedEmail, jwt, phone, street] = secrets;
  const harmless = {
    'http.request.header.X-Request-Id': '5f0c',
    'url.path': '/api/customers/me/info',
    'url.query': '{"country":"US"}',
    'cookie.name': 'session',
    'session.first_missing_translation_key': 'profile.email.label',
    note: '[TokenManager] Token refresh failed',
  };
  // The last message puts JSON after other words, so `JSON.parse` fails on it and the masking
  // falls back to the whole text.
  const span = getTracer().startSpan(SPAN_KEYS.FETCH, 'POST sign.in', {
    attributes: {
      ...harmless,
      'http.request.header.authorization': `Bearer ${token}`,
      'http.response.header.set-cookie': `id=${token}`,
      'url.full': `https://gateway.test/api?email=${encodedEmail}&reset_token=${token}&week=1`,
      'graphql.variables': JSON.stringify({
        input: { password: token, phoneNumber: phone, contact: email, deliveryAddress: { street } },
      }),
      username: email,
      messages: [`No customer ${email}`, 'fine', `422 for {"week":1,"newPassword":"${token}"}`],
    },
  });
  // Exceptions become event attributes and the status has a text of its own, two ways out besides
  // the span's attributes.
  span.recordException(new Error(`401 for Bearer ${jwt} of ${email}`));
  span.setStatus({ code: 2, message: `${email} is taken` });
  span.end();
  await flush();

  const body = collector.mock.calls[0]?.[1].body;
  for (const secret of secrets) expect(body).not.toContain(secret);
  const sent = readAttributes(sentSpan('POST sign.in'));
  expect(sent).toMatchObject(harmless);
  expect(sent['url.full']).toBe('https://gateway.test/api?email=[REDACTED]&reset_token=[REDACTED]&week=1');
});

it('keeps at most 1000 spans for a collector that hangs, and goes on after one that is down', async () => {
  collector.mockImplementationOnce(() => new Promise(() => undefined));
  const { createEventSpan } = getTracer();
  for (let index = 0; index < 3000; index++) createEventSpan(SPAN_KEYS.USER_ACTION);
  await flush();
  expect(collector).toHaveBeenCalledTimes(1);

  collector.mockRejectedValueOnce(new TypeError('Network request failed'));
  // The hanging mock ignores the abort, so the queue moves on only when the batch processor's own
  // export timeout expires, well within this minute.
  await jest.advanceTimersByTimeAsync(60_000);
  // 100 spans went out in the hanging request and 1,000 waited in the queue; the other 1,900 were
  // dropped. The failed batch isn't sent again, or the number would be higher.
  expect(sentSpans()).toHaveLength(1100);

  createEventSpan(SPAN_KEYS.USER_ACTION, 'afterwards');
  await flush();
  expect(sentSpan('afterwards')).toBeTruthy();
});

it('gives back a provider that was stored before the set-up, and starts no session for it', () => {
  // A fresh module registry has its own stored provider. Both modules must be loaded inside it to
  // see the same variable.
  jest.isolateModules(() => {
    const { setMockTracerProvider } = require('./storedProvider');
    const isolated = require('./setupTracing');
    const provider = { getTracer: jest.fn() };
    setMockTracerProvider(provider);
    expect(isolated.setupTracing()).toBe(provider);
    // A started session would have asked for a tracer in its constructor.
    expect(provider.getTracer).not.toHaveBeenCalled();
  });
});
