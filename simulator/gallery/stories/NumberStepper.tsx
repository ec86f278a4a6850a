/*
 * Shows NumberStepper at different sizes, bounds and states, with a wrapper that keeps the number.
 */
import { NumberStepper } from '@libs/design-system';
import { type ComponentProps, useState } from 'react';
import { View } from 'react-native';
import type { Story } from '../story';

/**
 * The default of 1 applies when the value is undefined, so a story can start at 0. Both handlers
 * store what they receive, so the stepper has to pass the new number.
 */
const Example = ({ value: initial = 1, ...props }: Partial<ComponentProps<typeof NumberStepper>>) => {
  const [value, setValue] = useState(initial);
  return (
    <View style={{ alignItems: 'flex-start' }}>
      <NumberStepper {...props} value={value} onPressDecrement={setValue} onPressIncrement={setValue} />
    </View>
  );
};

export const story: Story = {
  expanded: () => <Example />,
  large: () => <Example size="lg" value={12} />,
  'at its lower bound': () => <Example value={0} />,
  'at its upper bound': () => <Example value={4} maxValue={4} />,
  'collapsed until something is chosen': () => <Example value={0} state="collapsed" />,
  'collapsed and disabled': () => <Example value={0} state="collapsed" disabledIncrement />,
};
