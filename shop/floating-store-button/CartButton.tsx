import { Badge, Icon, Text, useVantileStyles } from '@libs/design-system';
import { useT9n } from '@libs/i18n/useT9n';
import { useState } from 'react';
import { Pressable, View } from 'react-native';
import { BADGE_SIZE, stylesConfig } from './CartButton.styles';

interface Props {
  /** How many things are in the box. */
  count: number;
  /** Makes the button fill the row. */
  text?: string;
  onPress: () => void;
}

export const CartButton = ({ count, text, onPress }: Props) => {
  const styles = useVantileStyles(stylesConfig);
  const { translateRaw } = useT9n('store');
  const [badgeWidth, setBadgeWidth] = useState(0);
  // Two digits, large texts and some brands make it wider than what is left of the icon's box.
  const badgeOverhang = count > 0 ? Math.max(0, badgeWidth - BADGE_SIZE) : 0;

  return (
    <Pressable
      testID="cart-icon"
      accessibilityRole="button"
      accessibilityLabel={text ?? translateRaw('store.accessibility.cart')}
      accessibilityHint={translateRaw('store.accessibility.cart.hint')}
      accessibilityValue={count > 0 ? { text: String(count) } : undefined}
      onPress={onPress}
      style={({ pressed }) => [
        styles.button,
        text !== undefined && styles.button_fullWidth,
        pressed && styles.button_pressed,
      ]}
    >
      <View style={[styles.icon, { marginEnd: badgeOverhang }]} aria-hidden>
        <Icon icon="CartOutline24" color="alias.color.button.foreground.secondary.default" />
        {count > 0 && (
          <Badge
            content={String(count)}
            size="xs"
            variant="positive"
            containerStyle={styles.badge}
            onLayout={({ nativeEvent }) => setBadgeWidth(nativeEvent.layout.width)}
          />
        )}
      </View>
      {text !== undefined && (
        <Text type="body-md-bold" numberOfLines={1} style={styles.text} testID="review-order-text">
          {text}
        </Text>
      )}
    </Pressable>
  );
};
