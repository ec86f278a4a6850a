/*
 * Each story shows a button with a Nudge attached to it. A wrapper owns the visibility and hands
 * the button over as the nudge's trigger, so pressing it opens the nudge and dismissing closes it.
 */
import { Button, Icon, Nudge } from '@libs/design-system';
import { type ComponentProps, useState } from 'react';
import { View } from 'react-native';
import type { Story } from '../story';

/**
 * The side aligns the trigger at the start or the end of the line and isn't passed on to Nudge.
 */
const Example = ({ side, ...props }: { side: 'flex-start' | 'flex-end' } & ComponentProps<typeof Nudge>) => {
  const [visible, setVisible] = useState(false);
  // Default for the nudge's buttons too; a button with its own onPress replaces it. Without
  // buttons, undefined is passed on.
  const close = () => setVisible(false);
  return (
    <View style={{ alignItems: side }}>
      <Nudge
        {...props}
        visible={visible}
        onDismiss={close}
        buttons={props.buttons?.map((button) => ({ onPress: close, ...button }))}
        trigger={
          <Button onPress={() => setVisible(true)} variant="secondary" size="sm">
            Try it
          </Button>
        }
      />
    </View>
  );
};

export const story: Story = {
  'beside an asset': () => (
    <Example
      side="flex-start"
      asset={<Icon icon="CircleInfoOutline24" />}
      title="Get it every week"
      description="Subscribe and this add-on comes with each of your boxes."
      buttons={[{ title: 'Got it', size: 'sm' }]}
    />
  ),
  'below an asset, at the end of the line': () => (
    <Example
      side="flex-end"
      layout="vertical"
      triggerAlignment="end"
      triggerOffsetX={-18}
      asset={<Icon icon="CircleInfoOutline24" />}
      title="New"
      description="Swap the side dish."
      hideCloseButton
    />
  ),
};
