import type { ComponentType } from 'react';

/** A record of components that come into being when they are first asked for. Names and `in` are those of the shapes. */
export const madeOnFirstUse = <Name extends string, Shape, Props>(
  shapes: Record<Name, Shape>,
  make: (shape: Shape, name: Name) => ComponentType<Props>,
) => {
  const made: Partial<Record<Name, ComponentType<Props>>> = {};

  return new Proxy(shapes, {
    get: (_, name: Name) => {
      if (!Object.hasOwn(shapes, name)) return undefined;
      made[name] ??= make(shapes[name], name);
      return made[name];
    },
  }) as Record<Name, unknown> as Record<Name, ComponentType<Props>>;
};
