/*
 * Maps story names to renderings of Card, its navigational and selectable forms, and
 * CardBenefitsStore. The static and navigational entries loop over one shared list of variants.
 * The selectable entries share a component that holds the selection, so each of them keeps its own
 * state while mounted.
 */
import { Card, CardBenefitsStore, Text } from '@libs/design-system';
import { useState } from 'react';
import type { Story } from '../story';

const variants = ['elevated', 'outlined', 'benefits', 'rewards', 'themeElevated'] as const;

/**
 * Returns a keyed array without a wrapper, so the layout between the cards is left to whatever
 * renders the story. It uses its own variant list, and the variant name doubles as key, label and
 * entry in the selection.
 */
const SelectableCards = ({ disabled = false }) => {
  const [selected, setSelected] = useState<string[]>(['outlined']);
  // Builds a new array instead of changing the old one, because React skips the update when it
  // gets the same reference. From ['outlined'], pressing elevated gives ['outlined', 'elevated'],
  // and pressing outlined then gives ['elevated'].
  const toggle = (name: string) =>
    setSelected(selected.includes(name) ? selected.filter((other) => other !== name) : [...selected, name]);

  return (['elevated', 'outlined', 'transparent'] as const).map((variant) => (
    <Card.Selectable
      key={variant}
      variant={variant}
      disabled={disabled}
      selected={selected.includes(variant)}
      onPress={() => toggle(variant)}
    >
      <Text>{variant}</Text>
    </Card.Selectable>
  ));
};

export const story: Story = {
  static: () =>
    variants.map((variant) => (
      <Card key={variant} variant={variant}>
        <Text>{variant}</Text>
      </Card>
    )),
  'static, for marketing': () => (
    <Card variant="marketing" padding="loose">
      <Text style={{ color: 'global.color.white' }}>Free dessert with every box</Text>
    </Card>
  ),
  navigational: () =>
    variants.map((variant) => (
      <Card.Navigational key={variant} variant={variant}>
        <Text>{variant}</Text>
      </Card.Navigational>
    )),
  'navigational, disabled': () => (
    <Card.Navigational variant="outlined" disabled>
      <Text>Not available this week</Text>
    </Card.Navigational>
  ),
  selectable: () => <SelectableCards />,
  'selectable, disabled': () => <SelectableCards disabled />,
  'benefit offer': () => (
    <CardBenefitsStore
      icon="BellOutline24"
      title="Free desserts"
      subTitle="One with every box"
      tagStatic={<CardBenefitsStore.TagStatic type="strong">New</CardBenefitsStore.TagStatic>}
    />
  ),
  'benefit offer with a link': () => (
    <CardBenefitsStore
      title="A title that is far too long for one line of this card"
      subTitle="And a subtitle that does not fit on its line either"
      link={<CardBenefitsStore.Link>See all</CardBenefitsStore.Link>}
    />
  ),
};
