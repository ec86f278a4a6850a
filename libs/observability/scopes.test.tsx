/*
 * Checks how spans inherit from nested scopes, how a tracer follows changes of market and
 * customer, how a custom trace opens and closes, and how keys become titles. A mock provider
 * writes finished spans to one exporter in memory, which is emptied before each test. The tests
 * create spans through the hooks and read them back by name with `ended`.
 */
import { SystemCountry } from '@bridge/countries';
import { setupListeners } from '@bridge/repositories/setupListeners';
import { InMemorySpanExporter, SimpleSpanProcessor, WebTracerProvider } from '@opentelemetry/sdk-trace-web';
import { cast } from '@simulator/cast';
import { host } from '@simulator/testing/host';
import { act, render, renderHook, waitFor } from '@testing-library/react-native';
import type { TracerHandle } from '../tracing/getTracer';
import { SessionManager } from '../tracing/SessionManager';
import { setMockTracerProvider } from '../tracing/storedProvider';
import { useNetworkTracer } from '../tracing/useNetworkTracer';
import { TracingProvider } from './TracingProvider';
import { getReadableSpanName, useCustomTrace } from './useCustomTrace';
import { useTracer } from './useTracer';

const exporter = new InMemorySpanExporter();
/**
 * Only ended spans reach the exporter, so an empty result can also mean that the span is still
 * open.
 */
const ended = (name: string) => {
  const spans = exporter.getFinishedSpans().filter((span) => span.name === name);
  return spans.map((span) => ({
    attributes: span.attributes,
    parentId: span.parentSpanContext?.spanId,
    id: span.spanContext().spanId,
  }));
};

/** The query cache tells its readers in a timer. */
const settle = (change: () => unknown) =>
  act(async () => {
    await change();
    await new Promise((resolve) => setTimeout(resolve));
  });

beforeAll(async () => {
  jest.spyOn(console, 'debug').mockImplementation();
  // `SimpleSpanProcessor` exports a span as soon as it ends, so the tests can read it at once
  // without a flush.
  setMockTracerProvider(new WebTracerProvider({ spanProcessors: [new SimpleSpanProcessor(exporter)] }));
  await setupListeners();
});

beforeEach(() => exporter.reset());

const Traced = () => {
  const { createEventSpan } = useTracer();
  createEventSpan('ui_interaction_tap', 'tap', { week: '2027-W01' });
  return null;
};

it('hangs a screen below its stack, with the attributes of both', () => {
  render(
    <TracingProvider moduleType="stack" moduleName="store" squad="storefront">
      <TracingProvider
        moduleType="screen"
        moduleName="cart"
        squad="cart-experience"
        attributes={{ 'module.name': 'other', step: 2 }}
      >
        <Traced />
      </TracingProvider>
    </TracingProvider>,
  );

  // The tree is still mounted here, so this also shows that a scope's span ends without waiting
  // for its screen to leave.
  const [stack] = ended('stack_store');
  const [screen] = ended('screen_cart');
  const [tap] = ended('tap');
  // The inner scope's squad replaces the outer one, and `stack.name` is inherited. The
  // `module.name` passed as an attribute loses to `moduleName`, while `step` is simply added.
  const scopeAttributes = {
    squad: 'cart-experience',
    'module.name': 'cart',
    'module.type': 'screen',
    'screen.name': 'cart',
    'stack.name': 'store',
    step: 2,
  };
  expect(stack?.parentId).toBe(SessionManager.getInstance().getSessionSpan().spanContext().spanId);
  expect(screen).toMatchObject({ parentId: stack?.id, attributes: scopeAttributes });
  expect(tap).toMatchObject({ parentId: screen?.id, attributes: { ...scopeAttributes, week: '2027-W01' } });
});

it('tells market, language and customer as they are when a span starts, with one handle throughout', async () => {
  const { result, rerender } = renderHook(() => ({ screen: useTracer(), network: useNetworkTracer() }), {
    wrapper: ({ children }) => (
      <TracingProvider moduleType="screen" moduleName="home" squad="storefront">
        {children}
      </TracingProvider>
    ),
  });
  // The handles are taken before anything changes and used to the end, so new values can only show
  // up if they are read when a span starts.
  const { screen, network } = result.current;
  const trace = (tracer: TracerHandle) => {
    tracer.createEventSpan('user_action', 'probe');
    // Earlier probes stay in the exporter during the test, so the last one is the current one.
    const attributes = Object.entries(ended('probe').at(-1)?.attributes ?? {});
    return Object.fromEntries(attributes.filter(([name]) => name.startsWith('application.')));
  };
  const market = {
    'application.system_country': 'XF',
    'application.real_country': 'GB',
    'application.locale': 'en-US',
  };

  await settle(() => host.configure({ country: SystemCountry.XF }));
  expect(trace(screen)).toEqual(market);

  await settle(() => host.signIn('active'));
  const customer = { ...market, 'application.customer.uuid': cast.active.id };
  // The customer's number arrives later than the sign-in. Each retry creates a new probe, because
  // a finished span would never gain the number.
  await waitFor(() => expect(trace(screen)).toEqual({ ...customer, 'application.customer.id': expect.any(String) }), {
    timeout: 5000,
  });
  // The network tracer tells the customer's uuid but not the number, and `toEqual` would fail on
  // the extra attribute.
  expect(trace(network)).toEqual(customer);

  await settle(() => host.signOut());
  expect(trace(screen)).toEqual(market);
  rerender({});
  // The hook's callback builds a new object at each render, so the pair is compared by content and
  // the tracer then by identity.
  expect(result.current).toEqual({ screen, network });
  expect(result.current.screen).toBe(screen);
});

it('keeps one custom trace open at a time', () => {
  const { result, unmount } = renderHook(() => useCustomTrace('ui_interaction_select_product'));
  const [start, end] = result.current;
  const seen = () => ended('Select Product').map(({ attributes }) => attributes.step);

  // Ending with nothing open makes no span, so this step never appears in `seen`.
  end({ step: 'nothing open' });
  start({ step: 1 });
  start({ step: 2 });
  // The second start has ended the first span; the second is still open and therefore not yet
  // exported.
  expect(seen()).toEqual([1]);
  end({ step: 'done' });
  // The attributes given to `end` overwrite those from the start, so the second span shows 'done'
  // instead of 2.
  expect(seen()).toEqual([1, 'done']);
  start({ step: 3 });
  unmount();
  expect(seen()).toEqual([1, 'done', 3]);
});

// The cases cover a key with a prefix, a dotted key, one without a known prefix, an empty one, and
// one that is only a prefix and so stays unchanged.
it.each([
  ['ui_interaction_select_product', 'Select Product'],
  ['ui_rendering_screen_ttr', 'Screen Ttr'],
  ['graphql.operation', 'Graphql Operation'],
  ['user_action', 'User Action'],
  ['', 'UNKNOWN'],
  ['button_click_', 'button_click_'],
])('reads the key "%s" as "%s"', (key, name) => {
  expect(getReadableSpanName(key)).toBe(name);
});
