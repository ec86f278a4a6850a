import { gql } from '@apollo/client';
import { setupListeners } from '@bridge/repositories/setupListeners';
import { SpanStatusCode } from '@opentelemetry/api';
import { InMemorySpanExporter, SimpleSpanProcessor, WebTracerProvider } from '@opentelemetry/sdk-trace-web';
import { gatewayControls } from '@simulator/gateway/controls';
import { host } from '@simulator/testing/host';
import { waitFor } from '@testing-library/react-native';
import { setMockTracerProvider } from '../../tracing/storedProvider';
import { DEFAULT_REQUEST_TIMEOUT } from '../common/timeout';
import { graphQLClient } from './client';
import { needingNewest } from './newestAnswerLink';

const OPERATION = 'GetCustomer';
const query = gql`query GetCustomer { customer { id } }`;

const refreshToken = jest.fn(() => host.refreshToken());
const exporter = new InMemorySpanExporter();
const lastSpan = () => {
  const span = exporter.getFinishedSpans().findLast(({ attributes }) => attributes['span.key'] === 'graphql.operation');
  if (!span) throw new Error('No operation was traced');
  return span;
};

const run = (variables?: Record<string, string>) => graphQLClient.query({ query, variables, fetchPolicy: 'no-cache' });
const failure = (call: Promise<unknown>) =>
  call.then(
    () => undefined,
    (error: Error) => error,
  );

beforeAll(async () => {
  jest.spyOn(console, 'debug').mockImplementation();
  setMockTracerProvider(new WebTracerProvider({ spanProcessors: [new SimpleSpanProcessor(exporter)] }));
  await setupListeners();
});

beforeEach(() => {
  for (const level of ['debug', 'error'] as const) jest.spyOn(console, level).mockImplementation();
  gatewayControls.reset();
  host.signIn('active~graphql');
  host.answer('updateRefreshAuthToken', refreshToken);
  refreshToken.mockClear();
});

afterEach(() => jest.restoreAllMocks());

it('renews a refused token and repeats the operation under the same request id and span', async () => {
  gatewayControls.failOnce(OPERATION, 401);

  expect((await run({ cartId: 'c1', accessToken: 'hidden' })).data).toMatchObject({
    customer: { __typename: 'Customer' },
  });

  const [first, second] = gatewayControls.requests.map(({ headers }) => headers);
  expect(first).toMatchObject({ 'accept-language': 'en-US', 'content-type': 'application/json' });
  expect(second?.['x-request-id']).toBe(first?.['x-request-id']);
  expect(refreshToken).toHaveBeenCalledTimes(1);
  expect(lastSpan()).toMatchObject({ name: 'QUERY GetCustomer', status: { code: SpanStatusCode.OK } });
  expect(lastSpan().attributes).toMatchObject({
    'http.response.status_code': 200,
    'url.full': 'http://gateway.test/graphql',
    'http.request.header.accept-language': 'en-US',
    'http.response.header.content-type': expect.stringContaining('application/json'),
    'graphql.variables': '{"cartId":"c1","accessToken":"[REDACTED]"}',
  });
  expect(JSON.stringify(lastSpan().attributes)).not.toMatch(/bearer|hidden/i);
});

it('gives up after the second refusal, and at once when nobody is signed in', async () => {
  const mend = gatewayControls.fail(OPERATION, { status: 401 });
  expect(await failure(run())).toMatchObject({ name: 'ServerError', statusCode: 401 });
  expect(gatewayControls.requests).toHaveLength(2);
  mend();

  host.signOut();
  expect(await failure(run())).toMatchObject({ message: 'Failed to refresh token after 401 error' });
  expect(gatewayControls.requests).toHaveLength(3);
});

it('never repeats an operation of one customer in the name of the next', async () => {
  const refuse = gatewayControls.fail(OPERATION, { status: 401, hold: true });
  const refused = failure(run());
  await waitFor(() => expect(gatewayControls.requests).toHaveLength(1));
  host.signIn('cancelled~graphql');
  refuse();

  expect(await refused).toMatchObject({ name: 'ServerError', statusCode: 401 });
  expect(gatewayControls.requests).toHaveLength(1);
});

it('traces errors in a successful answer and a time-out', async () => {
  const mend = gatewayControls.fail(OPERATION, { graphqlError: 'No such cart' });
  expect(await failure(run())).toMatchObject({ message: 'No such cart' });
  expect(lastSpan().status).toEqual({ code: SpanStatusCode.ERROR, message: 'GraphQL operation returned 1 error(s)' });
  mend();

  jest.useFakeTimers();
  gatewayControls.failOnce(OPERATION, 401);
  const release = gatewayControls.hold(OPERATION);
  const hanging = failure(run());
  await jest.advanceTimersByTimeAsync(DEFAULT_REQUEST_TIMEOUT);
  expect(await hanging).toMatchObject({
    name: 'GraphQLTimeoutError',
    message: 'GraphQL request timed out after 8000ms',
  });
  expect(lastSpan().attributes['availability-error-type']).toBe('backend-service-timeout');
  release();
  jest.useRealTimers();
});

it.each([
  ['an answer', {}, true],
  ['a failure', { status: 500 }, true],
  ['an answer, and traces that nothing came then,', {}, false],
])('asks again in place of %s that a newer answer has overtaken', async (_, fault, isAnswered) => {
  const ask = () => graphQLClient.query({ query, fetchPolicy: 'no-cache', context: needingNewest });
  const release = gatewayControls.once(OPERATION, { hold: true, ...fault });
  const overtaken = ask().catch((error: Error) => error);
  await waitFor(() => expect(gatewayControls.requests).toHaveLength(1));
  await ask();
  gatewayControls.once(OPERATION, { drop: !isAnswered });
  release();
  expect(await overtaken).toMatchObject(
    isAnswered ? { data: { customer: {} } } : { message: 'Network request failed' },
  );
  expect(gatewayControls.requests).toHaveLength(3);
  expect(lastSpan().attributes['http.response.status_code']).toBe(isAnswered ? 200 : undefined);
});

it('takes the address that a late host names', async () => {
  await jest.isolateModulesAsync(async () => {
    const { host: lateHost } = require('@simulator/testing/host') as typeof import('@simulator/testing/host');
    const layer =
      require('@bridge/repositories/setupListeners') as typeof import('@bridge/repositories/setupListeners');
    const { graphQLClient: client } = require('./client') as typeof import('./client');
    jest.useFakeTimers();
    jest.spyOn(console, 'warn').mockImplementation();
    const send = jest
      .spyOn(globalThis, 'fetch')
      .mockImplementation(async () => Response.json({ data: { customer: null } }));
    for (const event of ['startListening', 'getRepository']) lateHost.silence(event);
    await layer.setupListeners();
    const ask = () => client.query({ query, fetchPolicy: 'no-cache' });

    const early = ask();
    await jest.advanceTimersByTimeAsync(10_000);
    await early;
    lateHost.pushStored('appConfig');
    await ask();
    const addresses = send.mock.calls.map(([address]) => String(address));
    expect(addresses.filter((address) => address.endsWith('/graphql'))).toEqual([
      'https://gateway.tovalo.example/graphql',
      'http://gateway.test/graphql',
    ]);
    jest.useRealTimers();
  });
});

it('stays at the endpoint of its first request when the host moves to another gateway', async () => {
  await run();
  const send = jest.spyOn(globalThis, 'fetch');
  await host.configure({ baseUrl: 'http://other.test//' });

  await run();

  expect(send.mock.calls[0]?.[0]).toBe('http://gateway.test/graphql');
  expect(lastSpan().attributes['url.full']).toBe('http://other.test/graphql');
  await host.configure({ baseUrl: 'http://gateway.test' });
});
