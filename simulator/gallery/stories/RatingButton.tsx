/*
 * Shows RatingButton as an interactive control that keeps its value, and as static ratings in
 * several sizes, including fractions and a total of three.
 */
import { RatingButton } from '@libs/design-system';
import { useState } from 'react';
import type { Story } from '../story';

/**
 * Starts at 3 and stores whatever value the control reports.
 */
const Interactive = () => {
  const [value, setValue] = useState(3);
  return <RatingButton type="interactive" value={value} onChange={setValue} />;
};

export const story: Story = {
  interactive: Interactive,
  'static, in all sizes': () => (
    <>
      <RatingButton value={0} size="xs" />
      <RatingButton value={2} size="sm" />
      <RatingButton value={3.5} />
      <RatingButton value={5} size="lg" />
    </>
  ),
  'of three stars': () => <RatingButton value={1.2} total={3} accessibilityLabel="Heat" />,
};
