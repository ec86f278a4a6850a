/*
 * Each story shows a button that opens a Dialog with different content. A shared wrapper owns the
 * visibility, so the entries pass just the button's label and the dialog's props. Dismissing the
 * dialog or pressing one of its buttons brings the state back to closed.
 */
import { Button, Dialog, Icon } from '@libs/design-system';
import { type ComponentProps, useState } from 'react';
import { View } from 'react-native';
import type { Story } from '../story';

/**
 * Here open is the label of the trigger button, not a flag. It is taken out of the props so that
 * it doesn't reach Dialog. The props after the spread win, so a story can't override visible or
 * onDismiss.
 */
const Example = ({ open, ...props }: { open: string } & ComponentProps<typeof Dialog>) => {
  const [visible, setVisible] = useState(false);
  // Also the default onPress of the dialog's buttons: it stands before the spread of each button,
  // so { title: 'Discard' } closes the dialog, while a button with its own onPress would have to
  // close it itself.
  const close = () => setVisible(false);
  return (
    <>
      <Button onPress={() => setVisible(true)} variant="secondary" size="sm">
        {open}
      </Button>
      <Dialog
        {...props}
        visible={visible}
        onDismiss={close}
        buttons={props.buttons?.map((button) => ({ onPress: close, ...button }))}
      />
    </>
  );
};

export const story: Story = {
  'with a choice': () => (
    <Example
      open="Leave without saving"
      title="Discard your changes?"
      description="The meals that you picked for next week won't be saved."
      buttons={[{ title: 'Keep editing' }, { title: 'Discard', variant: 'secondary' }]}
    />
  ),
  'with a picture': () => (
    <Example
      open="Show an offer"
      image={<View style={{ width: '100%', height: 160, backgroundColor: '#8db580' }} />}
      title="Lunch, sorted"
      description="Ready in three minutes, delivered with your box."
      buttons={[{ title: 'Have a look' }]}
    />
  ),
  'with an asset, without a close button': () => (
    <Example
      open="Ask for the age"
      asset={<Icon icon="CircleInfoOutline24" />}
      title="Are you 18 or older?"
      buttons={[{ title: 'Yes, I am' }, { title: 'No', variant: 'secondary' }]}
      hideCloseButton
    />
  ),
  'longer than the window': () => (
    <Example
      open="Read the terms"
      title="Terms of the offer for new customers and everybody whom they invite"
      description={'The discount holds for the first box of new customers. '.repeat(30)}
      buttons={[{ title: 'Agree' }]}
    />
  ),
};
