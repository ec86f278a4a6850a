/*
 * Shows FeedbackBar in its variants, with an icon, a button and long text, and without a close
 * button. One component keeps state, so that its bar can be closed and brought back.
 */
import { Button, FeedbackBar } from '@libs/design-system';
import { useState } from 'react';
import type { Story } from '../story';

const variants = ['positive', 'negative', 'info', 'neutral', 'reward', 'warning', 'benefits'] as const;

const Closable = () => {
  const [open, setOpen] = useState(true);
  // This return must stay below useState, because React needs the same hooks in the same order on
  // each render.
  if (!open) return <Button onPress={() => setOpen(true)}>Show it again</Button>;
  return (
    <FeedbackBar variant="positive" onPressClose={() => setOpen(false)}>
      Your meals are saved
    </FeedbackBar>
  );
};

export const story: Story = {
  variants: () =>
    variants.map((variant) => (
      <FeedbackBar key={variant} variant={variant}>
        Your meals are saved
      </FeedbackBar>
    )),
  'closes when asked': Closable,
  'with an icon, a button and a long text': () => (
    <FeedbackBar variant="negative" icon="CircleInfoOutline24" button={{ title: 'Try again', variant: 'secondary' }}>
      We could not save your meals. Check that you are online and try again.
    </FeedbackBar>
  ),
  'that stays': () => <FeedbackBar hideCloseButton>Your meals are saved</FeedbackBar>,
};
