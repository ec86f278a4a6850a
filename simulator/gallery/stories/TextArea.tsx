/*
 * Shows the design system's text area empty, filled, read-only, in error and disabled. `Prefilled`
 * owns its text, since a controlled field needs its `value` updated on each change; the other
 * states pass no value.
 */
import { TextArea } from '@libs/design-system';
import { useState } from 'react';
import type { Story } from '../story';

/**
 * The line break makes the sample span two paragraphs.
 */
const STEP = 'Halve the tomatoes and roast them for 20 minutes, until their edges turn dark.\nStir in the basil.';

const Prefilled = ({ readOnly = false }) => {
  const [text, setText] = useState(STEP);
  return <TextArea label="Step 1" value={text} onChangeText={setText} readOnly={readOnly} />;
};

export const story: Story = {
  empty: () => <TextArea label="Instructions" placeholder="What happens in this step?" hintText="One step at a time" />,
  prefilled: () => <Prefilled />,
  'read only': () => <Prefilled readOnly />,
  wrong: () => (
    <TextArea label="Instructions" state="negative" negativeText="A recipe needs instructions" height={64} />
  ),
  disabled: () => <TextArea label="Instructions" disabled validationText="0 / 200" />,
};
