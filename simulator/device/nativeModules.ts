import { randomBytes } from 'node:crypto';
import type { Clock } from './clock';
import { BOX, edges, type Platform, SCREEN } from './models';

/** A native module: its methods, and constants beside them. */
type NativeModule = object;

interface Options {
  platform: Platform;
  clock: Clock;
  /** Something went wrong in the layer. */
  onError: (error: unknown) => void;
  /** A screen reader says something. */
  onSaid: (text: string) => void;
}

type Measured = (...values: number[]) => void;

interface ExceptionReport {
  message: string;
  stack?: { methodName: string; lineNumber: number }[];
}

const describeException = ({ message, stack = [] }: ExceptionReport) => {
  const places = stack.slice(0, 6).map(({ methodName, lineNumber }) => `${methodName}:${lineNumber}`);
  return `${message.split('\n')[0]} at ${places.join(' < ')}`;
};

/** What React Native and the packages ask of a phone when they start, and what they use of it. */
export const createNativeModules = ({ platform, clock, onError, onSaid }: Options): Record<string, NativeModule> => {
  const isIOS = platform === 'ios';
  const window = { ...SCREEN, scale: 3, fontScale: 1, densityDpi: 480 };
  const system = { isTesting: false, reactNativeVersion: { major: 0, minor: 85, patch: 3, prerelease: null } };
  const accessibility = { announceForAccessibility: onSaid };

  return {
    PlatformConstants: isIOS
      ? { ...system, interfaceIdiom: 'phone', osVersion: '18.0', systemName: 'iOS' }
      : { ...system, Version: 34, Release: '14', Model: 'Phone', Brand: 'Phone', uiMode: 'normal' },
    // From here the names of pictures are made: files beside the bundle on iOS, drawables on Android.
    SourceCode: { scriptURL: isIOS ? 'file:///host.app/main.jsbundle' : 'assets://index.android.bundle' },
    DeviceInfo: { Dimensions: { window, screen: window }, isEdgeToEdge: true },
    I18nManager: { isRTL: false, doLeftAndRightSwapInRTL: true, localeIdentifier: 'en_US' },
    AppState: { initialAppState: 'active' },
    StatusBarManager: { HEIGHT: edges[platform].top, DEFAULT_BACKGROUND_COLOR: 0 },
    SettingsManager: { settings: {} },
    RNDeviceInfo: {
      appName: 'App',
      bundleId: 'app',
      appVersion: '1.0',
      buildNumber: '1',
      brand: 'Phone',
      model: 'Phone',
      deviceId: 'Phone1,1',
      systemName: platform,
      systemVersion: '18',
    },
    Appearance: { getColorScheme: () => 'light' },
    AccessibilityManager: accessibility,
    AccessibilityInfo: accessibility,
    ExceptionsManager: {
      // What was written to the console is logged, too.
      reportException: (report: ExceptionReport) =>
        /^console\.error/.test(report.message) || onError(describeException(report)),
    },
    NativeMicrotasksCxx: { queueMicrotask },
    NativeDOMCxx: {
      getBoundingClientRect: () => BOX,
      measure: (_: unknown, answer: Measured) => answer(...BOX, 0, 0),
      measureInWindow: (_: unknown, answer: Measured) => answer(...BOX),
      measureLayout: (_: unknown, _relative: unknown, _fail: unknown, answer: Measured) => answer(...BOX),
    },
    NativeIdleCallbacksCxx: {
      requestIdleCallback: (task: (deadline: object) => void) =>
        clock.add(() => task({ didTimeout: false, timeRemaining: () => 10 }), 1),
    },
    NativeAnimatedTurboModule: { getValue: (_tag: number, answer: (value: number) => void) => answer(0) },
    RNGetRandomValues: { getRandomBase64: (bytes: number) => randomBytes(bytes).toString('base64') },
  };
};

/** Expo's own modules aren't in the host, and React Native does without these of its own. */
const ABSENT =
  /^(Expo|EX)|^Native(PerformanceCxx|ReactNativeFeatureFlagsCxx|IntersectionObserverCxx|MutationObserverCxx)$/;

const isConstant = (value: unknown) => typeof value !== 'function';

/** Finds a module by name. What is asked of it and isn't there does nothing and succeeds. */
export const createModuleFinder = (bringIn: (value: unknown) => unknown, modules: Record<string, NativeModule>) => {
  const found = new Map<string, object>();
  const create = (name: string) => {
    const known: Record<string, unknown> = { ...modules[name] };
    const constants = Object.fromEntries(Object.entries(known).filter(([, value]) => isConstant(value)));
    const call = (key: string, values: unknown[]) => {
      if (key === 'getConstants') return constants;
      const method = known[key];
      if (typeof method !== 'function') return /Cxx$/.test(name) ? undefined : Promise.resolve(true);
      const answer = method(...values);
      return answer instanceof Promise ? answer.then(bringIn) : bringIn(answer);
    };
    return new Proxy(known, {
      has: () => true,
      get: (_, key) => {
        if (typeof key === 'symbol' || key === 'then') return undefined;
        if (key in constants) return constants[key];
        return (...values: unknown[]) => call(key, values);
      },
    });
  };
  return (name: string) => {
    if (ABSENT.test(name)) return null;
    if (!found.has(name)) found.set(name, create(name));
    return found.get(name);
  };
};
