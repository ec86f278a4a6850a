// The bundler puts this file in the place of the package graphql. It leaves out what only a gateway needs, and walks through
// documents faster: Apollo Client does so ten times before it sends a query, mostly in search of directives that aren't
// there, and that would be a quarter of the store's start.
import type { ASTNode, ASTVisitor } from 'graphql/language';
import { QueryDocumentKeys } from 'graphql/language/ast';
import { visit as visitAll } from 'graphql/language/visitor';

export * from 'graphql/language';

const withoutNames = Object.fromEntries(
  Object.entries(QueryDocumentKeys).map(([kind, keys]) => [kind, keys.filter((key) => !/^(name|alias)$/.test(key))]),
);

/** The kinds of each node and of all nodes below it. */
const known = new WeakMap<ASTNode, Set<string>>();

const getKinds = (node: ASTNode): Set<string> => {
  const kinds = known.get(node) ?? new Set<string>();
  if (kinds.size > 0) return kinds;
  known.set(node, kinds.add(node.kind));
  for (const key of withoutNames[node.kind] ?? []) {
    for (const child of [Reflect.get(node, key) ?? []].flat()) for (const kind of getKinds(child)) kinds.add(kind);
  }
  return kinds;
};

type Visit = (root: ASTNode, visitor: ASTVisitor, keys?: Record<string, readonly string[]>) => unknown;

/** Whether a visitor has handlers for every kind of node, or for names, which the shorter walk leaves out. */
const wantsAll = (visitor: object) =>
  ['enter', 'leave'].some((key) => typeof Reflect.get(visitor, key) === 'function') || 'Name' in visitor;

export const visit: Visit = (root, visitor, keys) => {
  if (keys || wantsAll(visitor)) return (visitAll as Visit)(root, visitor, keys);
  const wanted = Object.keys(visitor);
  const holdsNone = (node: ASTNode) => !wanted.some((kind) => getKinds(node).has(kind));
  if (holdsNone(root)) return root;
  // For all other kinds of nodes: those without anything that is wanted are left out.
  const enter = (node: ASTNode) => (holdsNone(node) ? false : undefined);
  return (visitAll as Visit)(root, { ...visitor, enter }, withoutNames);
};
