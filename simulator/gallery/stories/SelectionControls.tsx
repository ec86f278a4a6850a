/*
 * Shows checkboxes, radio buttons and switches, one story for each kind. In each story some
 * controls respond to state kept in its component, while the others show fixed cases such as
 * disabled or a long label.
 */
import { Checkbox, RadioButton, Switch } from '@libs/design-system';
import { useState } from 'react';
import type { Story } from '../story';

const LONG_LABEL = 'Send me recipes, offers and news about my deliveries by e-mail, at most once a week';

const Checkboxes = () => {
  // The press handler doesn't use an argument, so it negates the current state; the switch below
  // stores the value that it is handed.
  const [checked, setChecked] = useState(true);
  return (
    <>
      <Checkbox label="Garlic bread" checked={checked} onPress={() => setChecked(!checked)} />
      <Checkbox label={LONG_LABEL} />
      <Checkbox label="Sold out" disabled />
      <Checkbox label="Already in your box" checked disabled />
    </>
  );
};

const RadioButtons = () => {
  // One string holds the choice, so of the two mapped buttons just the one with the matching label
  // is selected.
  const [size, setSize] = useState('Two people');
  return (
    <>
      {['Two people', 'Four people'].map((label) => (
        <RadioButton key={label} label={label} selected={label === size} onPress={() => setSize(label)} />
      ))}
      <RadioButton label="Six people" disabled />
      <RadioButton label="One person" selected disabled />
    </>
  );
};

const Switches = () => {
  const [selected, setSelected] = useState(true);
  return (
    <>
      <Switch label="Delivery reminders" selected={selected} onValueChange={setSelected} />
      <Switch label={LONG_LABEL} />
      <Switch label="Locked off" disabled />
      <Switch label="Locked on" selected disabled />
    </>
  );
};

export const story: Story = { checkboxes: Checkboxes, 'radio buttons': RadioButtons, switches: Switches };
