/*
 * Checks the timing hooks against two records: the calls that the simulated host received and the
 * spans that ended. Both are emptied before each test. Fake timers hold pending work back until a
 * test releases it, which lets a screen leave before it became interactive.
 */
import { InMemorySpanExporter, SimpleSpanProcessor, WebTracerProvider } from '@opentelemetry/sdk-trace-web';
import { installHost, removeHostModule } from '@simulator/host/modules';
import { host } from '@simulator/testing/host';
import { act, renderHook } from '@testing-library/react-native';
import { setMockTracerProvider } from '../tracing/storedProvider';
import { usePerformanceTracker, useTimeToInteractivity, useTimeToRender } from './timing';

const exporter = new InMemorySpanExporter();
const spans = () => exporter.getFinishedSpans().map(({ name, attributes }) => ({ name, ...attributes }));
const measured = () => host.tracked.map(({ name }) => name.replace('performance.', ''));

beforeAll(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'debug').mockImplementation();
  setMockTracerProvider(new WebTracerProvider({ spanProcessors: [new SimpleSpanProcessor(exporter)] }));
});

beforeEach(() => {
  exporter.reset();
  // Setting the length empties the array in place, so whoever else holds it sees it empty too.
  host.tracked.length = 0;
});

const traceName = 'qlmb_profile';

it('times a screen until its first layout, however often it is laid out', () => {
  const { result } = renderHook(() => useTimeToRender({ traceName }));
  // Every layout tells the host to stop, but the first one already ended the span and let go of
  // it, so three layouts give three stops and one span.
  for (let layout = 0; layout < 3; layout++) result.current.measureTTROnLayout();

  expect(measured()).toEqual(['start', 'stop', 'stop', 'stop']);
  expect(spans()).toEqual([
    expect.objectContaining({
      name: traceName,
      'span.key': 'ui_rendering_screen_ttr',
      event_type: 'performance_tracker',
    }),
  ]);
});

// The columns are the title, the options, whether the screen leaves early, the calls expected at
// the host and the number of ended spans.
it.each([
  ['until the pending work is done', {}, false, ['start', 'stop'], 1],
  ['without an end when it leaves before', {}, true, ['start'], 0],
  ['only at the host when it did not start here', { autoStart: false }, false, ['stop'], 0],
])('times the interactivity of a screen %s', (_, options, leaves, calls, spanCount) => {
  const { unmount } = renderHook(() => useTimeToInteractivity({ traceName, ...options }));
  // Unmounting before the timers run cancels the pending stop, so the span stays open and is not
  // exported.
  if (leaves) unmount();
  act(() => jest.runOnlyPendingTimers());
  expect(measured()).toEqual(calls);
  expect(spans()).toHaveLength(spanCount);
});

it('records an action at the host and on its span', () => {
  const { result } = renderHook(() => usePerformanceTracker('button_click_login', 'SignIn'));
  const { startTrace, stopTrace, recordUserInfo, incrementMetric } = result.current;
  // No span is open yet, so this record reaches the host alone and `early` is missing from the
  // span below.
  recordUserInfo({ early: true });
  startTrace();
  recordUserInfo({ planId: 'p1' });
  incrementMetric({ metricName: 'Successful Sign In', value: 1 });
  stopTrace();

  expect(measured()).toEqual(['record', 'start', 'record', 'incrementMetric', 'stop']);
  expect(spans()).toEqual([expect.objectContaining({ planId: 'p1', 'Successful Sign In': 1 })]);
  expect(spans()[0]).not.toHaveProperty('early');
});

it('makes no span without tracing, and survives a host without the module', () => {
  jest.spyOn(console, 'error').mockImplementation();
  removeHostModule('SharedModulesPerformanceTracker');
  // The empty object matters: it replaces the default options, and `useOTEL` then falls back to
  // false.
  const { result } = renderHook(() => usePerformanceTracker('user_action', 'MutatePlan', {}));
  result.current.startTrace();
  result.current.stopTrace();
  expect(spans()).toEqual([]);
  // Puts the module back for whatever runs afterwards.
  installHost(host);
});
