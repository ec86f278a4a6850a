/*
 * Shows ProgressTracker with numbers or texts, half a step done, and more steps than fit. A
 * wrapper builds the steps and keeps the active index.
 */
import { ProgressTracker } from '@libs/design-system';
import { type ComponentProps, useState } from 'react';
import type { Story } from '../story';

const titles = ['Plan', 'Meals', 'Delivery address', 'Payment', 'Review', 'Done', 'Cook'];

/**
 * The first titles are used, so a count of 4 ends at "Payment". There are seven titles, and a
 * higher count would add no steps.
 */
const Steps = ({
  count = 4,
  start = 1,
  ...props
}: { count?: number; start?: number } & Partial<ComponentProps<typeof ProgressTracker>>) => {
  const [active, setActive] = useState(start);
  return (
    <ProgressTracker
      {...props}
      steps={titles.slice(0, count).map((title) => ({ title }))}
      activeStepIndex={active}
      onStepIndexChange={setActive}
    />
  );
};

export const story: Story = {
  numbers: () => <Steps />,
  'numbers, half a step done': () => <Steps halfProgressed />,
  'more numbers than fit': () => <Steps count={7} start={4} />,
  texts: () => <Steps variant="text" />,
  'texts, half a step done': () => <Steps variant="text" halfProgressed />,
  'more texts than fit': () => <Steps variant="text" count={7} start={4} />,
};
