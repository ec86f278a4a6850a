import { Platform, Pressable, type PressableProps, type StyleProp, View, type ViewStyle } from 'react-native';
import { pressOnSpace } from '../../accessibility/pressOnSpace';
import { withSelectable } from '../../accessibility/withSelectable';
import { createVantileStyledComponent } from '../../theme/createVantileStyledComponent';
import { useStateHandlers } from '../../theme/useStateHandlers';
import { useVantileStyles } from '../../theme/useVantileStyles';
import { Text } from '../Text/Text';
import { stylesConfig } from './RadioButton.styles';

const SelectablePressable = withSelectable(Pressable);
const Circle = createVantileStyledComponent(View);

interface Props {
  selected?: boolean;
  disabled?: boolean;
  onPress?: NonNullable<PressableProps['onPress']>;
  label?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  accessibilityLabel?: string;
  accessibilityHint?: string;
}

/** One of several choices. Whoever shows them keeps one of them selected. */
export const RadioButton = ({
  selected = false,
  disabled = false,
  onPress,
  label,
  style,
  testID = 'radio-button',
  accessibilityLabel = label,
  accessibilityHint,
}: Props) => {
  const styles = useVantileStyles(stylesConfig);
  const { pressed, onPressIn, onPressOut } = useStateHandlers();
  const states = {
    pressed,
    disabled,
    selected,
    selectedPressed: selected && pressed,
    selectedDisabled: selected && disabled,
  };

  return (
    <SelectablePressable
      testID={testID}
      disabled={disabled}
      onPress={onPress}
      onPressIn={onPressIn}
      onPressOut={onPressOut}
      accessibilityRole={Platform.OS === 'ios' ? 'switch' : 'radio'}
      // In the browser a radio button is checked, not selected.
      {...(Platform.OS === 'web' ? { 'aria-checked': selected } : { accessibilityState: { selected, disabled } })}
      accessibilityLabel={accessibilityLabel}
      accessibilityHint={accessibilityHint}
      style={[style, styles.container]}
      {...pressOnSpace(onPress, disabled)}
    >
      <Circle
        {...states}
        aria-hidden
        style={styles.outerCircle}
        pressedStyle={styles.outerCircle_pressed}
        disabledStyle={styles.outerCircle_disabled}
        selectedStyle={styles.outerCircle_selected}
        selectedPressedStyle={styles.outerCircle_selected_pressed}
        selectedDisabledStyle={styles.outerCircle_selected_disabled}
      >
        <Circle
          {...states}
          testID={`${testID}-dot`}
          style={styles.innerCircle}
          selectedStyle={styles.innerCircle_selected}
          selectedPressedStyle={styles.innerCircle_selected_pressed}
          selectedDisabledStyle={styles.innerCircle_selected_disabled}
        />
      </Circle>
      {!!label && (
        <Text testID={`${testID}-label`} style={[styles.label, disabled && styles.label_disabled]}>
          {label}
        </Text>
      )}
    </SelectablePressable>
  );
};
