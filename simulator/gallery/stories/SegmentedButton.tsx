/*
 * Shows SegmentedButton in two sizes, with disabled segments and long titles. A wrapper keeps the
 * active index for the stories that can be switched.
 */
import { SegmentedButton } from '@libs/design-system';
import { type ComponentProps, useState } from 'react';
import type { Story } from '../story';

/**
 * The type leaves out activeSegmentIndex because the wrapper owns it and starts at 0. Stories that
 * need no choice, or a fixed one, therefore render SegmentedButton directly.
 */
const Example = (props: Omit<ComponentProps<typeof SegmentedButton>, 'activeSegmentIndex'>) => {
  const [active, setActive] = useState(0);
  return <SegmentedButton {...props} activeSegmentIndex={active} onSegmentChange={setActive} />;
};

export const story: Story = {
  small: () => <Example segments={[{ title: 'Two' }, { title: 'Three' }, { title: 'Four' }]} />,
  'large, with a disabled end': () => (
    <Example size="lg" segments={[{ title: 'Weekly' }, { title: 'Monthly' }, { title: 'Once', disabled: true }]} />
  ),
  'nothing chosen': () => <SegmentedButton segments={[{ title: 'Yes' }, { title: 'No' }]} />,
  'disabled while chosen': () => (
    <SegmentedButton activeSegmentIndex={0} segments={[{ title: 'Yes', disabled: true }, { title: 'No' }]} />
  ),
  'with long titles': () => (
    <Example segments={[{ title: 'Every week until further notice' }, { title: 'Just once' }]} />
  ),
};
