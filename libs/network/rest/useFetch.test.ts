/*
 * Renders the `useFetch` hook, sends calls to the simulated gateway and reads the finished spans
 * from memory. One test compares the headers the gateway received with the span's attributes and
 * makes sure that no personal data or secret gets into them; the other checks how failures are
 * marked. The exporter and the gateway's records are emptied before each test, the sign-in is
 * shared.
 */
import { setupListeners } from '@bridge/repositories/setupListeners';
import { SpanStatusCode } from '@opentelemetry/api';
import { InMemorySpanExporter, SimpleSpanProcessor, WebTracerProvider } from '@opentelemetry/sdk-trace-web';
import { gatewayControls } from '@simulator/gateway/controls';
import { host } from '@simulator/testing/host';
import { renderHook } from '@testing-library/react-native';
import { setMockTracerProvider } from '../../tracing/storedProvider';
import { useFetch } from './useFetch';

const exporter = new InMemorySpanExporter();
const spans = () => exporter.getFinishedSpans().filter(({ attributes }) => attributes['span.key'] === 'fetch');

beforeAll(async () => {
  // This processor exports a span as soon as it ends, so it can be read right after the call,
  // without a flush.
  setMockTracerProvider(new WebTracerProvider({ spanProcessors: [new SimpleSpanProcessor(exporter)] }));
  for (const level of ['debug', 'error'] as const) jest.spyOn(console, level).mockImplementation();
  await setupListeners();
  host.signIn('active~spans');
});

beforeEach(() => {
  gatewayControls.reset();
  exporter.reset();
});

it('names each call for the gateway and for traces, which know the customer by number alone', async () => {
  const { result } = renderHook(useFetch);
  // Mixes harmless entries with an address: the span must keep country, week and `customerID` but
  // redact `shippingAddress` as a whole.
  const key = [
    'cart.price',
    { country: 'DE', week: '2027-W02', shippingAddress: { postcode: '10999' }, customerID: 7 },
  ];
  const options = { query: { country: 'DE', zipcode: '10999' }, headers: { 'X-Auth-Token': 'secret-token' } };

  await result.current('/api/plans', key, options);
  // The identical call again, to show that the request id belongs to the call and not to its key.
  await result.current('/api/plans', key, options);

  const [first, second] = gatewayControls.requests.map(({ headers }) => headers);
  expect(first?.['user-agent']).toMatch(/FetchClient$/);
  // The form of a random (version 4) UUID: the third group starts with 4, the fourth with 8, 9, a
  // or b.
  expect(first?.['x-request-id']).toMatch(/^[0-9a-f]{8}-[0-9a-f]{4}-4[0-9a-f]{3}-[89ab][0-9a-f]{3}-[0-9a-f]{12}$/);
  expect(first?.['x-request-id']).not.toBe(second?.['x-request-id']);

  const [span] = spans();
  expect(span?.name).toBe('GET cart.price');
  expect(span?.attributes).toMatchObject({
    'fetch.request_id': 'cart.price',
    'fetch.query_key':
      '["cart.price",{"country":"DE","week":"2027-W02","shippingAddress":"[REDACTED]","customerID":7}]',
    'http.request.header.User-Agent': first?.['user-agent'],
    'http.response.header.content-type': expect.stringContaining('application/json'),
    'http.response.status_code': 200,
    'url.path': '/api/plans',
    'url.scheme': 'http:',
  });
  // Searches all attributes at once, so a postcode or token that slips into any of them is found,
  // whatever its name.
  expect(JSON.stringify(span?.attributes)).not.toMatch(/10999|secret-token|bearer|cookie/i);
});

it('marks the span of a failed call and passes the failure on', async () => {
  const { result } = renderHook(useFetch);
  // A key that isn't an array has no first element to name the call, hence `NO_REQUEST_ID_FOUND`
  // in the span names below.
  const call = () => result.current('/api/plans', 'no list' as never).catch((error: Error) => error.name);

  gatewayControls.failOnce('/api/plans', 503);
  expect(await call()).toBe('FetchError');
  const mend = gatewayControls.fail('/api/plans', { drop: true });
  expect(await call()).toBe('FetchError');
  mend();

  // The 503 came with a response and the dropped connection without one, which decides between the
  // two error types.
  expect(
    spans().map(({ name, status, attributes }) => [name, status.code, attributes['availability-error-type']]),
  ).toEqual(
    ['backend-service-error', 'backend-service-timeout'].map((type) => [
      'GET NO_REQUEST_ID_FOUND',
      SpanStatusCode.ERROR,
      type,
    ]),
  );
});
