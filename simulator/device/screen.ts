/*
 * Reads from the drawn trees what can be seen and pressed. Texts, buttons and web pages are looked
 * up from the front, which is the overlay if there is one, else all trees, and down through shown
 * children. Picture and page addresses come from the whole drawing instead. No result is kept:
 * each call walks the trees anew.
 */
import type { Drawing } from './drawing';
import { type DrawnNode, walk } from './drawnNode';
import { isDialog } from './windows';

const isWindow = (node: DrawnNode) => isDialog(node) || node.name === 'TrueSheetView';
const isSeeThrough = ({ props }: DrawnNode) => /transparent/i.test(props.stackPresentation ?? '');

/** Without what is covered or closed. */
export const getShownChildren = ({ name, children }: DrawnNode) => {
  // Keeps the topmost opaque screen and what lies over it. For opaque, opaque, transparent the
  // index is 1, so the last two stay. With no opaque screen the index is -1, which slice would
  // read as the last one alone; 0 keeps them all.
  if (name === 'RNSScreenStack')
    return children.slice(
      Math.max(
        children.findLastIndex((screen) => !isSeeThrough(screen)),
        0,
      ),
    );
  // Windows are dropped even while open, because an open one comes in as a root of its own through
  // getOverlay.
  return children.filter(
    (child) => !isWindow(child) && child.props.activityState !== 0 && child.props.display !== 'none',
  );
};

export const isText = ({ name }: DrawnNode) => name === 'RCTRawText';

const readText = (node: DrawnNode): string =>
  isText(node) ? String(node.props.text ?? '') : getShownChildren(node).map(readText).filter(Boolean).join(' ');

/** What a screen reader says. */
export const getName = (node: DrawnNode): string => node.props.accessibilityLabel || readText(node);

export const isPressable = ({ handle, props }: DrawnNode) =>
  Boolean(handle?.memoizedProps?.onClick) && !props.accessibilityState?.disabled;

interface PhoneButton {
  node: DrawnNode;
  testID: string;
  name: string;
  press: () => void;
}

/** What a customer finds on the phone's screen. */
export const createScreen = (drawing: Drawing, getOverlay: () => DrawnNode | undefined) => {
  /** What lies in front: a window or a sheet, else the screens. */
  const getFront = () => {
    const overlay = getOverlay();
    return overlay ? [overlay] : drawing.getTrees();
  };
  const getShown = () => [...walk(getFront(), getShownChildren)];

  return {
    getFront,
    getTexts: () =>
      getShown()
        .filter(isText)
        .map(({ props }) => String(props.text)),
    getButtons: (): PhoneButton[] =>
      getShown()
        .filter(isPressable)
        .map((node) => ({
          node,
          testID: node.props.testID ?? '',
          name: getName(node),
          press: () => drawing.fire(node, 'topClick'),
        })),
    showsWebPage: () => getShown().some(({ name }) => /WebView/.test(name)),
    /** The addresses of pictures and web pages, those of covered screens included. */
    getSources: () => {
      // A source can be a list, which flatMap spreads out; entries without a uri fall away below.
      const sources = [...walk(drawing.getTrees())].flatMap(
        ({ props }) => props.source ?? props.src ?? props.newSource ?? [],
      );
      return [...new Set(sources.map((source: { uri?: string }) => source?.uri).filter(Boolean))] as string[];
    },
  };
};

export type Screen = ReturnType<typeof createScreen>;
