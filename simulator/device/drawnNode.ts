/** A view as the native side draws it: named after its native component, with the properties that React hands over. */
export interface DrawnNode {
  tag: number;
  name: string;
  // biome-ignore lint/suspicious/noExplicitAny: each native component has its own
  props: Record<string, any>;
  children: DrawnNode[];
  /** React's own record of the view, to which events are sent. */
  handle: { memoizedProps?: { onClick?: unknown } } | undefined;
}

/** Every view, from the outside to the inside. */
export function* walk(
  nodes: readonly DrawnNode[],
  getChildren = (node: DrawnNode) => node.children,
): Generator<DrawnNode> {
  for (const node of nodes) {
    yield node;
    yield* walk(getChildren(node), getChildren);
  }
}

export const find = (nodes: readonly DrawnNode[], test: (node: DrawnNode) => boolean) => {
  for (const node of walk(nodes)) if (test(node)) return node;
  return undefined;
};

export const contains = (outer: DrawnNode, inner: DrawnNode) =>
  find(outer.children, (node) => node === inner) !== undefined;
