import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { Script } from 'node:vm';
import type { Brand } from '@bridge/brands';
import { createModules } from '../host/createModules';
import { followOwnLink } from '../host/followOwnLink';
import { createPhoneHost } from '../phone/createPhoneHost';
import type { PhoneParameters } from '../phone/parameters';
import { getRootProps, rootOpenings } from '../phone/rootOpenings';
import { createAnimations } from './animations';
import { createClock } from './clock';
import { createDrawing } from './drawing';
import { createDrawingHook } from './drawnComponents';
import { contains } from './drawnNode';
import { createEngine } from './engine';
import { findFaults } from './findFaults';
import type { Platform } from './models';
import { createModuleFinder, createNativeModules } from './nativeModules';
import { createNetworking } from './networking';
import { BUNDLES } from './pictures';
import { createScheduler } from './scheduler';
import { createScreen, getName, type Screen } from './screen';
import { createSheets } from './sheets';
import { createWindows } from './windows';

/** Longer than any debounce or transition, shorter than a toast is shown. */
const REST = 700;

/** Nobody presses a button sooner after the last press, unless they tap twice. */
const GLANCE = 300;

const scripts = new Map<Platform, Script>();

const readScript = (platform: Platform) => {
  const filename = join(BUNDLES, `${platform}.js`);
  const script = scripts.get(platform) ?? new Script(readFileSync(filename, 'utf8'), { filename });
  scripts.set(platform, script);
  return script;
};

interface PhoneOptions extends Omit<PhoneParameters, 'edges'> {
  platform: Platform;
  /** Milliseconds that each answer of the gateway is on its way. */
  delay?: number;
  /** Replaces entries of the company's remote content. */
  content?: Record<string, unknown>;
  /** Built-ins that stay, though the phones' engine lacks them. */
  keep?: string[];
  /** Called whenever something new is on the screen. */
  onDraw?: (screen: Screen) => void;
  /** Called with the names of the components that React has drawn, each time that it changes the screen. */
  onCommit?: (components: string[]) => void;
}

/** What JavaScript offers to the native side: the starter of roots, and the door for events. */
type Offered = Record<string, (() => Record<string, (...values: unknown[]) => unknown>) | undefined>;

/**
 * Runs the bundle that phones load, in Node, with stand-ins for React Native's native side, and opens a root as the host
 * would. Resolves when the phone has come to rest.
 */
export const openPhone = async ({
  platform,
  root,
  props,
  testName,
  delay = 20,
  content,
  keep,
  onDraw,
  onCommit,
  ...given
}: PhoneOptions) => {
  const faults = new Set<string>();
  const said: string[] = [];
  const opened: string[] = [];
  const onError = (error: unknown) => void faults.add(String((error as Error)?.stack ?? error));
  const onSaid = (text: string) => void said.push(text);

  const clock = createClock(REST + delay);
  const engine = createEngine({ platform, clock, keep, onError });
  const offered: Offered = {};
  const emit = engine.guard(
    (event: string, argument?: unknown) =>
      void offered.RCTDeviceEventEmitter?.().emit?.(event, engine.bringIn(argument)),
  );

  const host = createPhoneHost(given, content);
  host.deliver = emit;
  const drawing = createDrawing({
    platform,
    clock,
    onDraw: () => {
      windows.follow();
      onDraw?.(screen);
    },
    onFocus: (node) => onSaid(getName(node)),
  });
  const sheets = createSheets(drawing, clock);
  const windows = createWindows({ platform, clock, drawing, getSheet: sheets.getUppermost, onError });
  const network = createNetworking({ platform, clock, delay, emit });
  host.fetch = network.fetch;
  const openURL = async (url: string) => void (followOwnLink(host, url) || opened.push(url));
  const findModule = createModuleFinder(engine.bringIn, {
    ...createNativeModules({ platform, clock, onError, onSaid }),
    ...createModules(host),
    ...network.modules,
    TrueSheetModule: sheets.module,
    LinkingManager: { openURL },
    IntentAndroid: { openURL },
    LaunchArguments: { value: testName ? { isE2ETesting: 'true', testName } : {} },
  });
  engine.install({
    ...drawing.globals,
    ...createAnimations(clock),
    nativeRuntimeScheduler: createScheduler(clock, engine.guard),
    __REACT_DEVTOOLS_GLOBAL_HOOK__: onCommit && createDrawingHook(onCommit),
    __turboModuleProxy: findModule,
    nativeModuleProxy: new Proxy({}, { get: (_, name) => (typeof name === 'symbol' ? undefined : findModule(name)) }),
    RN$Bridgeless: true,
    RN$isRuntimeReady: () => true,
    RN$registerCallableModule: (name: string, get: Offered[string]) => void Object.assign(offered, { [name]: get }),
  });

  const screen = createScreen(drawing, () => windows.getUppermost() ?? sheets.getUppermost());
  const settle = async () => {
    await clock.settle();
    for (const fault of findFaults(platform, screen)) faults.add(fault);
  };

  const start = engine.guard(() => {
    const { brand } = host.state.repositories.appConfig as { brand: Brand };
    const initialProps = engine.bringIn({ ...getRootProps(root, brand), ...props });
    offered.AppRegistry?.().runApplication?.(root, { rootTag: 1, initialProps, fabric: true });
  });
  engine.run(readScript(platform));
  await clock.settle();
  start();
  await clock.settle();
  const { event } = rootOpenings[root] ?? {};
  if (event) host.emit(event);
  await settle();

  return {
    ...screen,
    host,
    /** What the layer reported or threw, and what was wrong with a screen each time that the phone came to rest. */
    faults,
    /** What a screen reader was told, or told to look at. */
    said,
    /** Links that were handed to the phone. */
    opened,
    getRoots: () => offered.AppRegistry?.().getAppKeys?.() as string[],
    pass: async (ms: number) => {
      await clock.pass(ms);
      await settle();
    },
    /** From now on the answers to a GraphQL operation or a path take that many milliseconds; nothing waits for them. */
    slow: (request: string, ms: number) => void network.slowed.set(request, ms),
    /** Presses the first button whose name or test id fits, and waits for what comes of it. */
    press: async (pattern: string | RegExp) => {
      await clock.pass(GLANCE);
      const buttons = screen.getButtons();
      const fits = (text: string) => (typeof pattern === 'string' ? text === pattern : pattern.test(text));
      const fitting = buttons.filter(({ name, testID }) => fits(name) || fits(testID));
      // A finger meets the innermost one.
      const button = fitting.find(
        ({ node }) => !fitting.some((other) => other.node !== node && contains(node, other.node)),
      );
      if (!button) throw new Error(`No button ${pattern} among: ${buttons.map(({ name }) => name).join('; ')}`);
      button.press();
      await settle();
    },
    /** Sends the app to the background, and takes it back after that many milliseconds. */
    leave: async (ms: number) => {
      emit('appStateDidChange', { app_state: 'background' });
      await clock.pass(ms);
      emit('appStateDidChange', { app_state: 'active' });
      await settle();
    },
  };
};

export type Phone = Awaited<ReturnType<typeof openPhone>>;
