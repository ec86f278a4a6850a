/*
 * Runs the web view against a simulated host, cookie store and native view, and checks what
 * becomes visible outside: stored cookies, exported tracing spans and tracked analytics events.
 * Most of the tests go through `open`, which renders a page, waits for it and then empties both
 * logs, so that only later events count. Host and tracer are set up once for the whole run,
 * whereas spies are undone after each test.
 */
import { setupListeners } from '@bridge/repositories/setupListeners';
import { Tribe } from '@libs/observability/analytics/analyticsEvents';
import { setMockTracerProvider } from '@libs/tracing/storedProvider';
import { InMemorySpanExporter, SimpleSpanProcessor, WebTracerProvider } from '@opentelemetry/sdk-trace-web';
import { cookieManager, cookies } from '@simulator/testing/cookieManager';
import { host } from '@simulator/testing/host';
import { WebView as NativeWebView } from '@simulator/testing/WebView';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { createRef } from 'react';
import { BackHandler, Platform } from 'react-native';
import { resetCustomerStores } from '../sign-out/onSignOut';
import { determineErrorReason } from './cookieInjectionFailure';
import { WebCacheCleaner } from './WebCacheCleaner';
import { WebView, type WebViewHandle } from './WebView';

const OURS = 'https://www.korvane.example/program?week=2027-W02';
/**
 * The host contains `korvane.example` but ends in another domain, so a search for that text would
 * take it for ours. Its port is missing from the origin under which the cookies are expected
 * below.
 */
const FOREIGN = 'https://korvane.example.elsewhere.example:8443/terms';

const exporter = new InMemorySpanExporter();
/**
 * Filters by name and picks the attributes in one pass, so an empty list means that no such span
 * has ended.
 */
const spans = (name: string) =>
  exporter.getFinishedSpans().flatMap((span) => (span.name === name ? [span.attributes] : []));
const tracked = () => host.tracked.filter(({ name }) => name === 'analytics.event').map(({ argument }) => argument);

/**
 * Waits 5 ms of real time inside `act`, so that pending promises and the state updates they cause
 * are done before the next check.
 */
const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, 5)));
/**
 * Values are stored URL-encoded; decoding them lets the tests compare plain JSON.
 */
const readCookies = (origin: string) =>
  Object.fromEntries([...(cookies.get(origin) ?? [])].map(([name, { value }]) => [name, decodeURIComponent(value)]));

const scope = { eventLabel: 'label', tribe: Tribe.RTEExpansion, screenName: 'Page' };
/**
 * The logs are emptied after the wait, as loading the page may itself leave spans and events. A
 * test about the loading phase has to call `render` directly.
 */
const open = async (uri: string, props = {}) => {
  const result = render(<WebView source={{ uri }} {...scope} {...props} />);
  await settle();
  exporter.reset();
  host.tracked.length = 0;
  return result;
};

// The sign-in supplies what the `auth` cookie is made of, and the 77 comes back as the
// `qv_public_id` cookie.
beforeAll(async () => {
  setMockTracerProvider(new WebTracerProvider({ spanProcessors: [new SimpleSpanProcessor(exporter)] }));
  jest.spyOn(console, 'debug').mockImplementation();
  host.signIn('active');
  await setupListeners();
  await host.configure({ qvPublicID: 77 } as never);
});

describe('cookies', () => {
  it('signs our own pages in before they load, and tells no other site who the customer is', async () => {
    const view = render(<WebView source={{ uri: OURS }} />);
    // Our own page isn't even mounted before its cookies are stored, since its first request would
    // otherwise go out without the sign-in.
    expect(screen.queryByTestId('webview')).toBeNull();
    await settle();
    expect(screen.getByTestId('webview')).toBeTruthy();
    expect(screen.queryByTestId('webview-loading')).toBeNull();
    // `auth` is split off because the remaining three cookies are compared again with those of the
    // foreign site.
    const { auth, ...others } = readCookies('https://www.korvane.example');
    expect(JSON.parse(auth ?? '')).toMatchObject({ access_token: expect.any(String), user_data: expect.any(Object) });
    expect(others).toEqual({
      mobile_view: '{"isMobileAppWebview":true}',
      kyx_mobile_view: expect.stringMatching(/^ios-.*ios$/),
      qv_public_id: '77',
    });
    expect(cookies.get('https://www.korvane.example')?.get('auth')?.secure).toBe(true);

    // Unlike ours, a foreign page is mounted at once and only covered while it gets ready.
    view.rerender(<WebView source={{ uri: FOREIGN }} />);
    expect(screen.getByTestId('webview')).toBeTruthy();
    expect(screen.getByTestId('webview-loading')).toBeTruthy();
    await settle();
    expect(screen.queryByTestId('webview-loading')).toBeNull();
    // The exact list of keys also shows that the cookies of the page before are gone.
    expect([...cookies.keys()]).toEqual(['https://korvane.example.elsewhere.example']);
    // An exact comparison: an `auth` cookie on the foreign site would fail it.
    expect(readCookies('https://korvane.example.elsewhere.example')).toEqual(others);

    view.unmount();
    await settle();
    expect(cookies.size).toBe(0);
  });

  it('forgets that a page was ready when its address changes back before the next one was', async () => {
    const { rerender } = await open(OURS);
    // There is no wait between the two changes, so the foreign page never gets ready. The
    // readiness from the first visit must not count for the third address, or our page would mount
    // before its cookies are set again.
    rerender(<WebView source={{ uri: FOREIGN }} />);
    rerender(<WebView source={{ uri: OURS }} />);
    expect(screen.queryByTestId('webview')).toBeNull();
    await settle();
    expect(screen.getByTestId('webview')).toBeTruthy();
  });

  it('keeps a page covered whose cookies the store refuses, and reports why', async () => {
    // Only the first write is refused, which is enough to keep the cover on.
    jest.spyOn(cookieManager, 'set').mockResolvedValueOnce(false);
    render(<WebView source={{ uri: FOREIGN }} />);
    await settle();
    expect(screen.getByTestId('webview-loading')).toBeTruthy();
    expect(spans('webview_cookie_injection_error')).toEqual([
      expect.objectContaining({
        'error.reason': 'webview_rejection',
        'cookie.name': 'auth',
        'cookie.url': 'https://korvane.example.elsewhere.example',
        environment: 'production',
        platform: 'ios',
        useWebkit: true,
      }),
    ]);
  });

  // Pins the less obvious cases: `Network request failed` counts as unknown although it names the
  // network, `invalid timeout` goes under the format, and a failure that is undefined still gets a
  // reason.
  it.each([
    ['Network request failed', 'unknown'],
    ['connection reset', 'network_error'],
    ['invalid timeout', 'invalid_format'],
    [{ code: 'denied' }, 'webview_rejection'],
    [undefined, 'unknown'],
  ])('sorts the failure %j under "%s"', (failure, reason) => {
    expect(determineErrorReason(failure)).toBe(reason);
  });
});

describe('page messages', () => {
  const post = async (data: string, url = OURS) => {
    fireEvent(screen.getByTestId('webview'), 'message', { nativeEvent: { data, url } });
    await settle();
  };

  it('sends tracking messages on, reports unreadable ones and ignores the rest', async () => {
    await open(OURS);
    // Upper case here and lower case in the next test: both spellings of the type are tracked.
    await post('{"type":"TRACK","payload":{"step":2}}');
    expect(tracked()).toEqual([
      {
        defaultParams: {
          eventName: 'Webview_message_event',
          eventCategory: 'WebviewMessage',
          eventAction: 'Message',
          ...scope,
        },
        destinations: ['Firebase'],
        parameters: expect.objectContaining({ step: 2, page_path: '/program' }),
      },
    ]);

    // Readable JSON with another type, or with none, is neither tracked nor reported.
    await post('{"type":"navigate"}');
    await post('{}');
    expect(spans('webview_error_message')).toEqual([]);
    await post('hello');
    // `null` parses as JSON but has no type to read, so it is reported like `hello`, though its
    // error text is left open.
    await post('null');
    expect(spans('webview_error_message')).toEqual([
      expect.objectContaining({ 'span.key': 'webview_message_error', message: expect.stringContaining('JSON') }),
      expect.objectContaining({ 'span.key': 'webview_message_error' }),
    ]);
    expect(tracked()).toHaveLength(1);
  });

  it('leaves it to the caller whether a message goes further', async () => {
    // Refuses by default and agrees once: of two messages that reach the callback, only the second
    // is tracked.
    const onMessageCallback = jest.fn(() => ({ shouldContinue: false }));
    await open(OURS, { onMessageCallback });
    await post('{"type":"track"}');
    onMessageCallback.mockReturnValueOnce({ shouldContinue: true });
    await post('{"type":"track"}');
    expect(onMessageCallback).toHaveBeenCalledTimes(2);
    expect(tracked()).toHaveLength(1);
  });
});

it('covers a page until it has loaded or failed, and reports how', async () => {
  // With `load` stubbed the page never finishes by itself, so the events fired below are the only
  // ones.
  jest.spyOn(NativeWebView.prototype, 'load').mockImplementation();
  const now = jest.spyOn(performance, 'now');
  await open(OURS);
  const page = screen.getByTestId('webview');
  expect(screen.getByTestId('webview-loading')).toBeTruthy();

  const nativeEvent = { title: 'Program', url: OURS };
  // An end without a start has nothing to measure from and leaves no span.
  fireEvent(page, 'loadEnd', { type: 'end', nativeEvent });
  expect(spans('webview_load_end')).toEqual([]);
  now.mockReturnValue(1000);
  fireEvent(page, 'loadStart', { type: 'start', nativeEvent });
  // 2200 minus the start at 1000 gives the expected duration of 1200.
  now.mockReturnValue(2200);
  fireEvent(page, 'loadEnd', { type: 'end', nativeEvent });
  expect(spans('webview_load_end')).toEqual([
    expect.objectContaining({ startTime: 1000, duration: 1200, type: 'end' }),
  ]);
  expect(screen.queryByTestId('webview-loading')).toBeNull();

  // The address carries a token to show that the span holds it only as `[REDACTED]`. `OURS`
  // already has a query, hence the `&`.
  const failure = { title: '', url: `${OURS}&token=abc123`, code: -2, description: 'No such host' };
  fireEvent(page, 'error', { nativeEvent: failure });
  const parameters = { user_action: 'error', error_code: -2, error_desc: 'No such host' };
  const traced = { ...parameters, url: `${OURS}&token=[REDACTED]` };
  await waitFor(() => expect(spans('webview_loading_error')).toEqual([expect.objectContaining(traced)]));
  expect(tracked()).toEqual([expect.objectContaining({ parameters: expect.objectContaining(parameters) })]);

  // The error goes at the press itself, without waiting for the new load, which is stubbed here.
  fireEvent.press(screen.getByTestId('webview-retry'));
  expect(screen.queryByTestId('webview-error')).toBeNull();
});

it("steps back in the page with Android's back key and never leaves the screen", async () => {
  // The replaced platform is put back by `restoreAllMocks` after the test.
  jest.replaceProperty(Platform, 'OS', 'android');
  const listen = jest.spyOn(BackHandler, 'addEventListener');
  const goBack = jest.spyOn(NativeWebView.prototype, 'goBack');
  const { unmount } = await open(OURS, { ref: createRef<WebViewHandle>() });
  // Takes the handler from the latest `addEventListener` call, so that the test can press the key
  // by calling it.
  const [, pressBack] = listen.mock.lastCall ?? [];

  // True tells React Native that the press was handled, so its default of leaving doesn't follow.
  // That holds even when the page has nowhere to go back to.
  expect(pressBack?.()).toBe(true);
  expect(goBack).not.toHaveBeenCalled();
  // The handler learns from this event that a step back is possible; the same function then calls
  // `goBack`.
  fireEvent(screen.getByTestId('webview'), 'navigationStateChange', { canGoBack: true });
  expect(pressBack?.()).toBe(true);
  expect(goBack).toHaveBeenCalledTimes(1);
  unmount();
});

it("empties the pages' cache when a customer signs out", async () => {
  const clearCache = jest.spyOn(NativeWebView.prototype, 'clearCache');
  render(<WebCacheCleaner />);
  await settle();
  expect(clearCache).not.toHaveBeenCalled();
  // The reset marks the cache as stale, which mounts the hidden web view; the end of its load
  // clears the cache and unmounts it again. The empty tree at the end proves that last step.
  act(resetCustomerStores);
  await settle();
  expect(clearCache).toHaveBeenCalledTimes(1);
  expect(screen.toJSON()).toBeNull();
});

afterEach(() => {
  jest.restoreAllMocks();
  // Restoring the mocks also undoes the silencing of `console.debug` from `beforeAll`, so it is
  // set up anew for the next test.
  jest.spyOn(console, 'debug').mockImplementation();
});
