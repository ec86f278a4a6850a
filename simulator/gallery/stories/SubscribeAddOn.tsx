/*
 * Shows SubscribeAddOn in use, in fixed states and with a nudge at its checkbox. A wrapper toggles
 * the selection and supplies defaults, which a story can override.
 */
import { SubscribeAddOn } from '@libs/design-system';
import { type ComponentProps, useState } from 'react';
import type { Story } from '../story';

const INFO = (
  <SubscribeAddOn.InfoTooltip
    content="It comes with every box until you stop it."
    infoIconAccessibilityLabel="About subscriptions"
  />
);

/**
 * The spread comes last, so a story that passes a type stays in that state although presses still
 * change the flag here.
 */
const Example = (props: Partial<ComponentProps<typeof SubscribeAddOn>>) => {
  const [isSelected, setIsSelected] = useState(false);
  return (
    <SubscribeAddOn
      type={isSelected ? 'selected' : 'unselected'}
      label="Get it every week"
      onPressCheckbox={() => setIsSelected(!isSelected)}
      infoTooltip={INFO}
      {...props}
    />
  );
};

/**
 * Its onPressCheckbox replaces the toggle of the wrapper, so a press opens the nudge and the
 * add-on stays unselected.
 */
const Nudged = () => {
  const [visible, setVisible] = useState(false);
  return (
    <Example
      onPressCheckbox={() => setVisible(true)}
      checkboxNudge={
        <SubscribeAddOn.CheckboxNudge
          visible={visible}
          onDismiss={() => setVisible(false)}
          title="Never run out of it"
          hideCloseButton
        />
      }
    />
  );
};

export const story: Story = {
  'in use': () => <Example />,
  'in each state': () => (
    <>
      <Example type="selected" paddingHorizontal="lg" />
      <Example type="disabled" />
      <Example type="paused" label="Paused until you resume it, which you can do at any time in your settings" />
    </>
  ),
  'with a nudge at its checkbox': Nudged,
};
