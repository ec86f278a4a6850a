/** React's record of a component or a view, as far as it tells what was drawn. */
interface Fiber {
  type: unknown;
  flags: number;
  child: Fiber | null;
  sibling: Fiber | null;
  /** As it was before; a record that is nowhere in the new tree was left alone. */
  alternate: Fiber | null;
}

const PERFORMED_WORK = 1;

/** Nothing for views and for what React has of its own, such as a context. */
const getName = (type: unknown): string | undefined => {
  if (typeof type === 'function') return type.name || 'anonymous';
  const { type: memoised, render } = (type ?? {}) as { type?: unknown; render?: unknown };
  return typeof type === 'object' && (memoised || render) ? getName(memoised ?? render) : undefined;
};

function* listChildren({ child }: Fiber) {
  for (let next = child; next; next = next.sibling) yield next;
}

/** The components whose functions have run, those that came new included. */
function* listDrawn(fiber: Fiber): Generator<string> {
  const name = getName(fiber.type);
  if (name && (!fiber.alternate || fiber.flags & PERFORMED_WORK)) yield name;
  if (fiber.child !== fiber.alternate?.child) for (const child of listChildren(fiber)) yield* listDrawn(child);
}

/** Stands where React looks for its developer tools, and is told of each change of the screen. */
export const createDrawingHook = (onCommit: (components: string[]) => void) => ({
  supportsFiber: true,
  inject: () => 1,
  onCommitFiberRoot: (_: number, { current }: { current: Fiber }) => onCommit([...listDrawn(current)]),
});
