import { type FieldNode, Kind } from 'graphql';

/** Has the cache keep what a field answers as one value, for each operation apart: each asks for other parts of it. */
export const keepWhole = ({ selectionSet: _, ...field }: FieldNode, operation = ''): FieldNode => {
  const value = { kind: Kind.STRING, value: operation } as const;
  const owner = { kind: Kind.ARGUMENT, name: { kind: Kind.NAME, value: 'operation' }, value } as const;
  return { ...field, arguments: [...(field.arguments ?? []), owner] };
};
