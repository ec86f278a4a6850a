/*
 * Shows InlineMessage in its variants, with an icon, a link and long text, and without a close
 * button. No state is kept here.
 */
import { Icon, InlineMessage } from '@libs/design-system';
import type { Story } from '../story';

const variants = ['positive', 'negative', 'info', 'neutral', 'reward', 'warning', 'benefits'] as const;

/**
 * The icon is marked as not accessible, so a screen reader doesn't stop at it separately from the
 * message. The link's handler does nothing.
 */
export const story: Story = {
  variants: () =>
    variants.map((variant) => (
      <InlineMessage key={variant} variant={variant}>
        Your box arrives on Monday
      </InlineMessage>
    )),
  'with an icon, a link and a long text': () => (
    <InlineMessage
      variant="info"
      asset={<Icon icon="CircleInfoOutline24" accessible={false} />}
      link={{ title: 'Change your day', onPress: () => {} }}
    >
      We don't deliver on bank holidays, so your box arrives a day later than usual.
    </InlineMessage>
  ),
  'that stays': () => <InlineMessage hideCloseButton>Your box arrives on Monday</InlineMessage>,
};
