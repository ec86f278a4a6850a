/*
 * Shows tooltips around different triggers, and one that comes with its own information icon. A
 * trigger is passed as an element, so plain text, a disabled button and a disabled filter all go
 * through the same prop. The entries keep no state of their own; whether a tooltip is open is left
 * to the design system's components.
 */
import { Button, InfoTooltip, TagFilter, Text, Tooltip } from '@libs/design-system';
import { View } from 'react-native';
import type { Story } from '../story';

export const story: Story = {
  light: () => (
    <View style={{ backgroundColor: '#dddddd', padding: 8 }}>
      <Tooltip content="Sold out for this week" trigger={<Text>Why is it greyed out?</Text>} />
    </View>
  ),
  'dark, at the end of the line': () => (
    <View style={{ alignItems: 'flex-end' }}>
      <Tooltip
        variant="dark"
        triggerAlignment="end"
        triggerOffsetX={-18}
        content="Your plan covers five meals. Remove one to choose another."
        trigger={<Text>Locked</Text>}
      />
    </View>
  ),
  'explaining what is disabled': () => (
    <>
      <Tooltip
        content="Choose a day first"
        trigger={
          <Button size="sm" disabled>
            Order
          </Button>
        }
      />
      <Tooltip content="No vegan recipe this week" trigger={<TagFilter disabled>Vegan</TagFilter>} />
    </>
  ),
  'behind an information icon': () => (
    <InfoTooltip infoIconAccessibilityLabel="About the grade" content="Graded by its sugar, salt and fat." />
  ),
};
