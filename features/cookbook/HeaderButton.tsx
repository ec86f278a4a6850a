import { Icon, type IconName } from '@libs/design-system';
import type { Ref } from 'react';
import { Platform, Pressable, type StyleProp, StyleSheet, type View, type ViewStyle } from 'react-native';

interface Props {
  icon: IconName;
  onPress: () => void;
  accessibilityLabel: string;
  accessibilityHint?: string;
  testID?: string;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<View>;
}

const HIT_SLOP = 12;

/** Margin for a header's outermost buttons in browsers. Native headers add it by themselves. */
export const headerEdge = Platform.select({ web: { marginHorizontal: 16 } });

/** A button in a screen's header. */
export const HeaderButton = ({ icon, style, ...button }: Props) => (
  <Pressable
    {...button}
    accessibilityRole="button"
    hitSlop={HIT_SLOP}
    style={({ pressed }) => [style, pressed && styles.pressed]}
  >
    <Icon icon={icon} color="alias.color.neutral.foreground.inverse" accessible={false} />
  </Pressable>
);

const styles = StyleSheet.create({ pressed: { opacity: 0.6 } });
