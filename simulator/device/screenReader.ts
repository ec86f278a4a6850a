import { type DrawnNode, find, walk } from './drawnNode';
import type { Platform } from './models';
import { getName, getShownChildren, isPressable, isText } from './screen';

/** Where a screen reader comes to rest. */
export interface Stop {
  node: DrawnNode;
  /** What it says there: texts, and the names that views, icons and pictures were given. */
  heard: string[];
}

const isHidden = ({ props }: DrawnNode, platform: Platform) =>
  platform === 'ios'
    ? props.accessibilityElementsHidden === true
    : props.importantForAccessibility === 'no-hide-descendants';

const isLink = (node: DrawnNode) => node.name === 'RCTVirtualText' && isPressable(node);
const isField = ({ name }: DrawnNode) => /TextInput/.test(name);
const hasActions = ({ props }: DrawnNode) => props.accessibilityActions?.length > 0;

/** TalkBack also stops wherever the keyboard does. */
const isStop = (node: DrawnNode, platform: Platform) =>
  node.props.accessible === true ||
  isLink(node) ||
  isField(node) ||
  (platform === 'android' && node.props.focusable === true);

/** VoiceOver takes what is accessible as a whole, but for the links in a text; TalkBack stops within it as well. */
const isWhole = ({ name }: DrawnNode, platform: Platform) => platform === 'ios' && name !== 'RCTText';

/** All stops in their order. */
export const listStops = (nodes: readonly DrawnNode[], platform: Platform): Stop[] => {
  const getChildren = (node: DrawnNode) => getShownChildren(node).filter((child) => !isHidden(child, platform));

  const hear = (node: DrawnNode): string[] => {
    if (isText(node)) return [String(node.props.text ?? '')];
    const { accessibilityLabel, placeholder } = node.props;
    if (accessibilityLabel || placeholder) return [accessibilityLabel || placeholder];
    return getChildren(node)
      .filter((child) => platform === 'ios' || !isStop(child, platform))
      .flatMap(hear);
  };

  const collect = (node: DrawnNode): Stop[] => {
    if (!isStop(node, platform)) return getChildren(node).flatMap(collect);
    const inner = isWhole(node, platform) ? [] : getChildren(node).flatMap(collect);
    return [{ node, heard: hear(node).filter((text) => text.trim()) }, ...inner];
  };
  return nodes.filter((node) => !isHidden(node, platform)).flatMap(collect);
};

interface Fiber {
  type?: unknown;
  memoizedProps?: { onPress?: unknown } | null;
  /** Its last or its next state: React draws with the two in turn. */
  alternate?: Fiber | null;
  return?: Fiber;
}

/** What a press does: the handlers of the components that the view is made of. */
const getActions = ({ handle }: DrawnNode) => {
  const actions: unknown[] = [];
  for (
    let fiber = (handle as Fiber | undefined)?.return;
    fiber && typeof fiber.type !== 'string';
    fiber = fiber.return
  ) {
    for (const each of [fiber, fiber.alternate]) {
      if (each?.memoizedProps?.onPress) actions.push(each.memoizedProps.onPress);
    }
  }
  return actions;
};

/** Only keeps a press from what lies around it. */
const doesNothing = (action: unknown) => /=> undefined$/.test(String(action));

/** What a control with a name hides within itself, it does itself. */
const getOpenChildren = (platform: Platform) => (node: DrawnNode) =>
  getShownChildren(node).filter((child) => !(isPressable(node) && isStop(node, platform) && isHidden(child, platform)));

/** Pressable views whose action no stop offers. */
const findUnreachable = (nodes: readonly DrawnNode[], stops: readonly Stop[], platform: Platform) => {
  const reached = new Set(stops.map(({ node }) => node));
  const actions = new Set(stops.filter(({ node }) => isPressable(node)).flatMap(({ node }) => getActions(node)));
  const covered = new Set(stops.flatMap(({ node }) => (hasActions(node) ? [...walk([node])] : [])));
  return [...walk(nodes, getOpenChildren(platform))].filter((node) => {
    // A press around a field leads into it.
    if (!isPressable(node) || find([node], isField) || reached.has(node) || covered.has(node)) return false;
    return !getActions(node).some((action) => actions.has(action) || doesNothing(action));
  });
};

/** What a developer calls a thing: "chevron-right", "Leading Icon", "en-US". A sentence may speak of an icon. */
const isTechnical = (text: string) =>
  (/\b(icon|chevron)\b|button$/i.test(text) && !text.endsWith('.')) ||
  (/^[a-z]+([-_][a-z]+)+$/i.test(text) && text === text.toLowerCase());

const repeats = (hint: string | undefined, heard: readonly string[]) =>
  Boolean(hint) && hint?.toLowerCase() === heard.join(' ').toLowerCase();

const describe = ({ props }: DrawnNode, texts: readonly string[]) => `${texts.join(' ')} (${props.testID ?? ''})`;

/** What keeps people out who hear the screen. */
export const findBarriers = (nodes: readonly DrawnNode[], platform: Platform) => {
  const stops = listStops(nodes, platform);
  const controls = stops.filter(({ node }) => isPressable(node) || hasActions(node));
  // The keyboard's own stop around others, which says again what they say.
  const frames = stops.filter(({ node }) => node.props.accessible === false && node.props.focusable === true);
  return [
    ...frames.map(({ node }) => `TalkBack stops at a mere frame: ${describe(node, [getName(node)])}`),
    ...controls
      .filter(({ heard }) => heard.length === 0)
      .map(({ node }) => `A control without a name: ${node.props.testID}`),
    ...findUnreachable(nodes, stops, platform).map(
      (node) => `No screen reader gets to: ${describe(node, [getName(node)])}`,
    ),
    ...stops
      .filter(({ node, heard }) => repeats(node.props.accessibilityHint, heard))
      .map(({ node, heard }) => `Said twice, as name and as hint: ${describe(node, heard)}`),
    ...stops
      .filter(({ heard }) => heard.some(isTechnical))
      .map(({ node, heard }) => `Named after its icon: ${describe(node, heard)}`),
  ];
};
