/*
 * Takes the place of React Native's Fabric UI manager: keeps the latest tree of each surface and
 * sends back events that a native side would send. React builds nodes through `manager` and hands
 * over a finished set in `completeRoot`, which stores it, calls `onDraw` and puts a layout round
 * on the clock. That round fires mount and layout events through the handler that React
 * registered, and these may lead to another draw. `getTrees` and `fire` give other modules the
 * same trees and the same way to send events.
 */
import type { Clock } from './clock';
import { type DrawnNode, walk } from './drawnNode';
import { BOX, edges, LAYOUT, type Platform, SCREEN } from './models';

/** A view of the kind that React Native had before. */
const legacyView = { Commands: {}, NativeProps: {}, bubblingEventTypes: {}, directEventTypes: {}, validAttributes: {} };
const legacyViews = { genericBubblingEventTypes: {}, genericDirectEventTypes: {}, RNCMaskedView: legacyView };

interface Options {
  platform: Platform;
  clock: Clock;
  onDraw: () => void;
  /** A screen reader is told to look at something. */
  onFocus: (node: DrawnNode) => void;
}

type Dispatch = (handle: unknown, type: string, event: object) => void;

/** What is asked for and isn't there is a function without an effect. */
const withIdle = (known: Record<string, unknown>) =>
  new Proxy(known, {
    // Symbols are looked up plainly, so that the language's own checks, such as for
    // `Symbol.toPrimitive`, find undefined and not an idle function.
    get: (_, key) => (typeof key === 'symbol' || key in known ? Reflect.get(known, key) : () => undefined),
  });

/**
 * Takes what React draws: a new tree for each change, in which nodes are never changed once they are on the screen.
 * Nothing is laid out: every view is told once that it is as wide as the screen and 200 points high.
 */
export const createDrawing = ({ platform, clock, onDraw, onFocus }: Options) => {
  const surfaces = new Map<number, DrawnNode[]>();
  // Holds tags, not nodes: a clone keeps its tag, so a view that is drawn again isn't told a
  // second time.
  const laidOut = new Set<number>();
  let dispatch: Dispatch = () => {};
  let isWaiting = false;

  // Does nothing without a node, so callers can pass on the result of a search. Fields of `event`
  // win over the default `target`.
  const fire = (node: DrawnNode | undefined, type: string, event: object = {}) =>
    node && dispatch(node.handle, type, { target: node.tag, ...event });

  const tellMount = (node: DrawnNode) => {
    const { name, props } = node;
    if (name === 'RNCSafeAreaProvider') fire(node, 'topInsetsChange', { insets: edges[platform], frame: SCREEN });
    if (name === 'TrueSheetView') fire(node, 'topMount');
    if (/WebView/.test(name)) fire(node, 'topLoadingFinish', { url: props.newSource?.uri, loading: false });
    if (props.onLayout) fire(node, 'topLayout', { layout: LAYOUT });
  };

  const layOut = () => {
    // Cleared before any event goes out: a handler may make React draw at once, and that draw has
    // to get a round of its own. Cleared at the end, its new views would wait for some later
    // change.
    isWaiting = false;
    for (const node of [...walk(getTrees())]) {
      if (laidOut.has(node.tag)) continue;
      laidOut.add(node.tag);
      tellMount(node);
    }
  };

  const getTrees = () => [...surfaces.values()].flat();

  // New props are laid over the old: `{ a: 1, b: 2 }` with `{ b: null }` gives `{ a: 1, b: null
  // }`. The list of children is always a fresh one, or `appendChild` on the clone would also
  // change the node that is on the screen.
  const copy = (node: DrawnNode, props: object = {}, children = node.children): DrawnNode => ({
    ...node,
    props: { ...node.props, ...props },
    children: [...children],
  });

  const manager = {
    createNode: (tag: number, name: string, _root: number, props: object, handle: DrawnNode['handle']): DrawnNode => ({
      tag,
      name,
      props: { ...props },
      children: [],
      handle,
    }),
    cloneNode: (node: DrawnNode) => copy(node),
    cloneNodeWithNewProps: (node: DrawnNode, props: object) => copy(node, props),
    cloneNodeWithNewChildren: (node: DrawnNode, children: DrawnNode[] = []) => copy(node, {}, children),
    // A single argument is the props, and the clone starts without children, for `appendChild` to
    // fill. With two, the children come first.
    cloneNodeWithNewChildrenAndProps: (node: DrawnNode, ...given: [object] | [DrawnNode[], object]) =>
      given.length === 1 ? copy(node, given[0], []) : copy(node, given[1], given[0]),
    createChildSet: (): DrawnNode[] => [],
    appendChildToSet: (set: DrawnNode[], child: DrawnNode) => set.push(child),
    appendChild: (parent: DrawnNode, child: DrawnNode) => {
      parent.children.push(child);
      return parent;
    },
    completeRoot: (surface: number, set: DrawnNode[]) => {
      surfaces.set(surface, set);
      onDraw();
      // Draws within these 5 milliseconds share one round, which reads the trees only when it
      // runs.
      if (!isWaiting) clock.add(layOut, 5);
      isWaiting = true;
    },
    registerEventHandler: (handler: Dispatch) => {
      dispatch = handler;
    },
    measure: (_: unknown, answer: (...values: number[]) => void) => answer(...BOX, 0, 0),
    measureInWindow: (_: unknown, answer: (...values: number[]) => void) => answer(...BOX),
    // The success callback comes last, after the one for failure, which is never called.
    measureLayout: (_: unknown, _relative: unknown, _fail: unknown, answer: (...values: number[]) => void) =>
      answer(...BOX),
    getBoundingClientRect: () => BOX,
    getRelativeLayoutMetrics: () => BOX,
    findShadowNodeByTag_DEPRECATED: () => null,
    compareDocumentPosition: () => 0,
    sendAccessibilityEvent: onFocus,
    unstable_DefaultEventPriority: 32,
    unstable_DiscreteEventPriority: 2,
    unstable_ContinuousEventPriority: 8,
    unstable_IdleEventPriority: 268_435_456,
    // Equal to the default priority above, so React doesn't take an update for a discrete one such
    // as a press.
    unstable_getCurrentEventPriority: () => 32,
  };

  return {
    getTrees,
    fire,
    globals: {
      nativeFabricUIManager: withIdle(manager),
      __nativeComponentRegistry__hasComponent: () => true,
      RN$LegacyInterop_UIManager_getConstants: () => legacyViews,
      RN$LegacyInterop_UIManager_getConstantsForViewManager: () => legacyView,
    },
  };
};

export type Drawing = ReturnType<typeof createDrawing>;
