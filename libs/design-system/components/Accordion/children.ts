import { Children, type ComponentType, cloneElement, isValidElement, type ReactElement, type ReactNode } from 'react';
import type { AccordionProps } from './Accordion';
import type { GroupProps } from './Group';

// The components are recognised by `displayName`: importing them here would be circular.
export const ACCORDION = 'Accordion';
export const ACCORDION_GROUP = 'Accordion.Group';

const hasName = (child: unknown, name: string) =>
  isValidElement(child) && (child.type as ComponentType).displayName === name;

export const checkIfChildIsAccordion = (child: unknown): child is ReactElement<AccordionProps> =>
  hasName(child, ACCORDION);

export const checkIfChildIsAccordionGroup = (child: unknown): child is ReactElement<GroupProps> =>
  hasName(child, ACCORDION_GROUP);

/** Tells the sections among a panel's children, also those of groups, that they are nested. One level is allowed. */
export const transformChildrenWithDepth = (children: ReactNode[], depth: number): ReactNode[] =>
  children.map((child) => {
    if (checkIfChildIsAccordion(child)) {
      if (depth > 1) throw new Error('Accordion cannot have more than one level of nested Accordions.');
      return cloneElement(child, { depth: depth + 1 });
    }
    if (checkIfChildIsAccordionGroup(child)) {
      const sections = Children.toArray(child.props.children);
      return cloneElement(child, { children: transformChildrenWithDepth(sections, depth) });
    }
    return child;
  });
