/*
 * Holds the open state for its sections by their position and hands it to them as cloned
 * properties. Each press comes back through `onPress` and toggles that index.
 */
import { Children, cloneElement, type ReactNode, useState } from 'react';
import { Divider } from '../Divider/Divider';
import { ACCORDION_GROUP, checkIfChildIsAccordion } from './children';

export interface GroupProps {
  /** Accordions only. */
  children?: ReactNode;
  expansionMode?: 'single' | 'multiple';
  initialExpandedIndex?: number;
  initialExpandedIndices?: number[];
  withDivider?: boolean;
}

/** Keeps the open sections of a list: at most one, or any number. */
export const Group = ({
  children,
  expansionMode = 'single',
  initialExpandedIndex,
  initialExpandedIndices = [],
  withDivider = false,
}: GroupProps) => {
  // The initial values count at the first render only; later changes to them are ignored.
  const [expandedIndex, setExpandedIndex] = useState(initialExpandedIndex);
  const [expandedIndices, setExpandedIndices] = useState(initialExpandedIndices);
  const isSingle = expansionMode === 'single';

  const toggle = (index: number) => {
    // With 0 open, pressing 2 closes 0 and opens 2, and pressing 2 again leaves none open.
    if (isSingle) setExpandedIndex((open) => (open === index ? undefined : index));
    else
      setExpandedIndices((open) => (open.includes(index) ? open.filter((other) => other !== index) : [...open, index]));
  };

  // `toArray` drops null and booleans before counting and gives each child a stable key, which
  // keeps sections mounted when others join.
  return Children.toArray(children).flatMap((child, index, { length }) => {
    if (!checkIfChildIsAccordion(child)) throw new Error('Accordion.Group only accepts Accordion as children.');

    // Overwrites the section's own `expanded` and `onPress`.
    const section = cloneElement(child, {
      expanded: isSingle ? expandedIndex === index : expandedIndices.includes(index),
      onPress: () => toggle(index),
    });
    const divider = `accordion-divider-${index}`;
    return withDivider && index < length - 1 ? [section, <Divider key={divider} testID={divider} />] : section;
  });
};

Group.displayName = ACCORDION_GROUP;
