import type { Clock } from './clock';
import type { Drawing } from './drawing';
import { contains, type DrawnNode, walk } from './drawnNode';
import type { Platform } from './models';

/** How long a window fades in or out. */
const FADE = 60;

export const isDialog = ({ name }: DrawnNode) => /ModalHostView/.test(name);

interface Options {
  platform: Platform;
  clock: Clock;
  drawing: Drawing;
  getSheet: () => DrawnNode | undefined;
  onError: (error: string) => void;
}

/**
 * The native side of the windows over a screen. iOS presents one thing at a time: a window that opens beside another one
 * or a sheet, also one that is closing, never shows.
 */
export const createWindows = ({ platform, clock, drawing, getSheet, onError }: Options) => {
  /** Those on the screen, also while they fade out, in the order in which they opened. */
  const shown = new Map<number, DrawnNode>();
  const closing = new Set<number>();

  const open = (node: DrawnNode) => {
    const front = [...shown.values(), getSheet()].findLast(Boolean);
    if (platform === 'ios' && front && !contains(front, node)) {
      onError(`A window that never shows, beside another one: ${node.props.accessibilityLabel ?? node.tag}`);
    }
    shown.set(node.tag, node);
    clock.add(() => drawing.fire(node, 'topShow'), FADE);
  };
  const close = (node: DrawnNode) => {
    closing.add(node.tag);
    clock.add(() => {
      closing.delete(node.tag);
      shown.delete(node.tag);
      drawing.fire(node, 'topDismiss');
    }, FADE);
  };

  /** Called whenever something was drawn. */
  const follow = () => {
    const drawn = new Map([...walk(drawing.getTrees())].filter(isDialog).map((node) => [node.tag, node]));
    for (const [tag, node] of shown) {
      if (drawn.get(tag)?.props.visible) shown.set(tag, drawn.get(tag) ?? node);
      else if (!closing.has(tag)) close(node);
    }
    for (const [tag, node] of drawn) if (node.props.visible && !shown.has(tag)) open(node);
  };

  return { follow, getUppermost: () => [...shown.values()].findLast(({ tag }) => !closing.has(tag)) };
};
