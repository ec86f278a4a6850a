import type { FieldNode } from 'graphql';

/** Makes a field one value to the cache, under a name that it shares with no other operation. */
export const keepWhole = ({ name, alias = name, selectionSet: _, ...field }: FieldNode, operation = ''): FieldNode => ({
  ...field,
  alias,
  name: { ...name, value: `${operation}_${name.value}` },
});
