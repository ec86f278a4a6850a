/*
 * Shows the badge in its variants, contents and outline, and fixed to the corners of an icon. The
 * lists at the top drive the repeated examples, so a new variant or corner there appears in the
 * gallery without further changes.
 */
import { Badge, Icon, withBadge } from '@libs/design-system';
import { StyleSheet, View } from 'react-native';
import type { Story } from '../story';

const variants = ['positive', 'negative', 'warning', 'info', 'neutral', 'reward'] as const;
const corners = ['top-leading', 'top-trailing', 'bottom-leading', 'bottom-trailing'] as const;
/**
 * Built once, outside rendering: withBadge returns a component, and a new one on each render would
 * make React unmount the old icon and mount another. The order follows corners, so that carts[1]
 * is the top-trailing one and corners[1] serves as its key.
 */
const carts = corners.map((placement) =>
  withBadge(Icon, { placement, content: '3', size: 'xs', variant: 'negative', accessibilityLabel: '3 meals in cart' }),
);

export const story: Story = {
  variants: () => (
    <View style={styles.row}>
      {variants.map((variant) => (
        <Badge key={variant} variant={variant} content="3" />
      ))}
    </View>
  ),
  'dot, character, icon, text, icon with text': () => (
    <View style={styles.row}>
      <Badge />
      <Badge content="3" size="xs" />
      <Badge icon="StarFilled16" accessibilityLabel="Favourite" />
      <Badge content="New" />
      <Badge icon="StarFilled16" content="9" />
    </View>
  ),
  'with an outline': () => (
    <View style={[styles.row, styles.grey]}>
      <Badge stroked />
      <Badge stroked content="3" />
      <Badge stroked content="New" />
    </View>
  ),
  'cut to its longest': () => <Badge content="Only available until Sunday" icon="StarFilled16" />,
  'on the corners of an icon': () => (
    <View style={[styles.row, styles.wide]}>
      {carts.map((Cart, index) => (
        <Cart key={corners[index]} icon="HeartOutline24" />
      ))}
    </View>
  ),
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  grey: { backgroundColor: '#c1c1c1', padding: 8 },
  wide: { gap: 48, padding: 12 },
});
