/*
 * Draws a switch with an optional label; the parent owns its value through `selected` and
 * `onValueChange`. Label and platform switch are the same everywhere, but the row around them
 * differs. In browsers it is a plain view and the inner switch is the control. On Android and iOS
 * the row itself speaks as the switch, and the inner one is hidden from assistive technology.
 */
import type { ReactNode } from 'react';
import { Platform, Switch as PlatformSwitch, Pressable, type StyleProp, View, type ViewStyle } from 'react-native';
import { createStylesConfig } from '../../theme/stylesConfig';
import { useVantileStyles } from '../../theme/useVantileStyles';
import { useVantileTheme } from '../../theme/VantileThemeProvider';
import { Text } from '../Text/Text';

/**
 * The label's entries are applied in the order in which they stand here, and the last that fits
 * sets the colour.
 */
const stylesConfig = createStylesConfig({
  container: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 'components.switch.spacing.gap',
    padding: 'global.spacing.sm1',
  },
  label: { flexShrink: 1, color: 'components.switch.color.unselected.label.default' },
  label_disabled: { color: 'components.switch.color.unselected.label.disabled' },
  label_selected: { color: 'components.switch.color.selected.label.default' },
  label_selected_disabled: { color: 'components.switch.color.selected.label.disabled' },
});

interface Props {
  selected?: boolean;
  disabled?: boolean;
  onValueChange?: (value: boolean) => void;
  label?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  accessibilityLabel?: string;
  accessibilityHint?: string;
}

/**
 * The spoken label defaults to the visible one, which must therefore come before it in this list.
 */
export const Switch = ({
  selected = false,
  disabled = false,
  onValueChange,
  label,
  style,
  testID = 'switch',
  accessibilityLabel = label,
  accessibilityHint,
}: Props) => {
  const styles = useVantileStyles(stylesConfig);
  // The colours are found in two steps, first by selection and then by state: a selected, disabled
  // switch reads `selected`, then `thumb.disabled` and `track.disabled`.
  const colors = useVantileTheme().components.switch.color[selected ? 'selected' : 'unselected'];
  const state = disabled ? 'disabled' : 'default';
  const thumbColor = colors.thumb[state];
  const trackColor = colors.track[state];

  // An empty label draws no text. Both track colours are the same because `trackColor` already
  // follows `selected`. The inner switch gets the spoken label only in browsers, where the row
  // doesn't carry it.
  const content: ReactNode = (
    <>
      {!!label && (
        <Text
          testID={`${testID}-label`}
          style={[
            styles.label,
            disabled && styles.label_disabled,
            selected && styles.label_selected,
            selected && disabled && styles.label_selected_disabled,
          ]}
        >
          {label}
        </Text>
      )}
      <View aria-hidden={Platform.OS !== 'web'}>
        <PlatformSwitch
          testID={`${testID}-switch-base`}
          value={selected}
          disabled={disabled}
          onValueChange={onValueChange}
          thumbColor={thumbColor}
          trackColor={{ false: trackColor, true: trackColor }}
          ios_backgroundColor={trackColor}
          {...(Platform.OS === 'web' && { activeThumbColor: thumbColor, accessibilityLabel })}
        />
      </View>
    </>
  );
  // Shared by all three rows below, children included, so that they differ only in how they take
  // input.
  const container = { testID, style: [style, styles.container], children: content };

  // In browsers the switch itself takes the keyboard, and so has the label.
  if (Platform.OS === 'web') return <View {...container} aria-disabled={disabled} />;

  // `as const` keeps the role as the literal "switch"; as a plain string it wouldn't fit the
  // prop's type.
  const accessibility = {
    accessible: true,
    accessibilityRole: 'switch',
    accessibilityState: { checked: selected, disabled },
    accessibilityLabel,
    accessibilityHint,
  } as const;
  // Reports the opposite of the current prop and changes nothing itself, so a second tap before
  // the parent answers reports the same value again.
  const flip = () => onValueChange?.(!selected);
  // The Android row handles presses and accessibility taps alike, and `disabled` stops it. The
  // other row handles only the accessibility tap, so a disabled one has to go without its handler;
  // touches there go to the inner switch.
  return Platform.OS === 'android' ? (
    <Pressable {...container} {...accessibility} disabled={disabled} onPress={flip} />
  ) : (
    // VoiceOver taps the middle of the row, where the switch seldom is.
    <View {...container} {...accessibility} onAccessibilityTap={disabled ? undefined : flip} />
  );
};
