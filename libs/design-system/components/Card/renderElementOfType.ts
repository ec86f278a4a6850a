import { type ComponentType, isValidElement, type ReactNode } from 'react';

/**
 * Lets only one kind of element into a slot. Components are compared by their `displayName`, which survives release
 * builds, so a slot's own component and the plain one behind it both fit.
 */
export const renderElementOfType = <Props>(
  element: ReactNode,
  expected: ComponentType<Props>,
  parent: string,
  slot: string,
) => {
  const type = isValidElement(element) ? (element.type as ComponentType<Props>) : undefined;
  if (!type || (type !== expected && (!type.displayName || type.displayName !== expected.displayName))) {
    throw new Error(`${parent} only accepts ${parent}.${slot}.`);
  }
  return element;
};
