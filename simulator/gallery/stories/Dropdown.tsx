/*
 * Shows Dropdown with a list of delivery days, empty, chosen, wrong, disabled and low on the
 * screen. A wrapper keeps the chosen value and supplies defaults that each story can override.
 */
import { Dropdown } from '@libs/design-system';
import { type ComponentProps, useState } from 'react';
import type { Story } from '../story';

/**
 * The entries differ on purpose: one is disabled, one has an icon and one a title too long for a
 * single line.
 */
const DAYS = [
  { value: 'mon', title: 'Monday', helperText: '8 am to 12 pm' },
  { value: 'tue', title: 'Tuesday', helperText: 'Booked out', disabled: true },
  { value: 'wed', title: 'Wednesday', leadingIcon: 'TruckOutline24' },
  { value: 'thu', title: 'Thursday, and on bank holidays the day after, between noon and six in the evening' },
  { value: 'fri', title: 'Friday' },
  { value: 'sat', title: 'Saturday' },
] as const;

/**
 * The spread comes last, so props from a story win over the defaults above it. The initial value
 * is read on the first render alone; left out, it means that nothing is chosen.
 */
const Example = ({ initialValue, ...props }: { initialValue?: string } & Partial<ComponentProps<typeof Dropdown>>) => {
  const [value, setValue] = useState(initialValue);
  return (
    <Dropdown
      label="Delivery day"
      placeholder="Choose a day"
      items={DAYS}
      value={value}
      onValueChange={setValue}
      {...props}
    />
  );
};

export const story: Story = {
  'nothing chosen': () => <Example hintText="You can change it later" />,
  chosen: () => <Example initialValue="wed" state="positive" statusIcon="CircleCheckmarkOutline24" />,
  // The slice leaves Monday and the disabled Tuesday.
  wrong: () => <Example state="negative" negativeText="Please choose a day" items={DAYS.slice(0, 2)} />,
  disabled: () => <Example initialValue="fri" disabled hintText="Not available in your area" />,
  'at the end of the screen': () => <Example initialValue="thu" style={{ marginTop: 240 }} />,
};
