/*
 * Shows the accordion closed, open, grouped and nested. Single sections get their state from a
 * small wrapper, while those in a group are given none here and leave it to the group.
 */
import { Accordion, Text } from '@libs/design-system';
import { type ComponentProps, useState } from 'react';
import type { Story } from '../story';

/**
 * Holds the open state that the accordion reports back. The props are spread last, so a story can
 * replace any default, such as the headline. Children written between the tags win over spread
 * ones, which is why the fallback text has to ask for props.children itself.
 */
const Section = (props: Partial<ComponentProps<typeof Accordion>>) => {
  const [expanded, setExpanded] = useState(false);
  return (
    <Accordion headline="Nutrition" expanded={expanded} onStateChange={setExpanded} {...props}>
      {props.children ?? '640 kcal per serving, 24 g of protein'}
    </Accordion>
  );
};

export const story: Story = {
  'three chevrons': () => (
    <>
      <Section />
      <Section chevronVariant="filled" />
      <Section chevronVariant="outlined" chevronPlacement="right" leadingIcon="HeartOutline24" />
    </>
  ),
  'a headline longer than the screen': () => (
    <Section headline="What happens to my box when I am on holiday and forgot to skip the week?" />
  ),
  'a group with one open section': () => (
    <Accordion.Group withDivider initialExpandedIndex={0}>
      <Accordion headline="Ingredients">Gnocchi, mushrooms, thyme</Accordion>
      <Accordion headline="Utensils">A large pan</Accordion>
      <Accordion headline="Allergens">Wheat, milk</Accordion>
    </Accordion.Group>
  ),
  'sections inside a section': () => (
    <Accordion headline="Cooking" expanded>
      <Text>Takes 25 minutes.</Text>
      <Accordion.Group expansionMode="multiple" initialExpandedIndices={[0, 1]}>
        <Accordion headline="Step 1">Boil the water</Accordion>
        <Accordion headline="Step 2">Add the gnocchi</Accordion>
      </Accordion.Group>
    </Accordion>
  ),
};
