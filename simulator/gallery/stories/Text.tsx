/*
 * Shows headline and body styles of the design system's text with sample copy, and a long sentence
 * that `numberOfLines` limits to a single line. Nothing here holds state, so the entries are plain
 * functions.
 */
import { Text } from '@libs/design-system';
import type { Story } from '../story';

export const story: Story = {
  headlines: () => (
    <>
      <Text type="headline-xl">Dinner, solved</Text>
      <Text type="headline-md">Pick your meals for next week</Text>
      <Text type="headline-sm">Your box is on its way</Text>
    </>
  ),
  body: () => (
    <>
      <Text type="body-lg-bold">Creamy mushroom gnocchi</Text>
      <Text type="body-md-regular">with thyme, spinach and toasted hazelnuts</Text>
      <Text type="body-sm-regular">25 minutes · 640 kcal</Text>
    </>
  ),
  'cut to one line': () => (
    <Text type="body-md-regular" numberOfLines={1}>
      A long name that doesn't fit on one line of a phone and so has to end in an ellipsis
    </Text>
  ),
};
