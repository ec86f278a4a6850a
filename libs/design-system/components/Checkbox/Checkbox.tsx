import { Platform, Pressable, type PressableProps, type StyleProp, View, type ViewStyle } from 'react-native';
import { pressOnSpace } from '../../accessibility/pressOnSpace';
import { createVantileStyledComponent } from '../../theme/createVantileStyledComponent';
import { useStateHandlers } from '../../theme/useStateHandlers';
import { useVantileStyles } from '../../theme/useVantileStyles';
import { Icon } from '../Icon/Icon';
import { Text } from '../Text/Text';
import { stylesConfig } from './Checkbox.styles';

const Box = createVantileStyledComponent(View);

interface Props {
  checked?: boolean;
  disabled?: boolean;
  onPress?: NonNullable<PressableProps['onPress']>;
  label?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  accessibilityLabel?: string;
  accessibilityHint?: string;
}

export const Checkbox = ({
  checked = false,
  disabled = false,
  onPress,
  label,
  style,
  testID = 'checkbox',
  accessibilityLabel = label,
  accessibilityHint,
}: Props) => {
  const styles = useVantileStyles(stylesConfig);
  const { pressed, onPressIn, onPressOut } = useStateHandlers();

  return (
    <Pressable
      testID={testID}
      disabled={disabled}
      onPress={onPress}
      onPressIn={onPressIn}
      onPressOut={onPressOut}
      accessibilityRole={Platform.OS === 'ios' ? 'switch' : 'checkbox'}
      aria-checked={checked}
      accessibilityLabel={accessibilityLabel}
      accessibilityHint={accessibilityHint}
      style={[style, styles.container]}
      {...pressOnSpace(onPress, disabled)}
    >
      <Box
        aria-hidden
        style={styles.checkbox}
        pressed={pressed}
        pressedStyle={styles.checkbox_pressed}
        disabled={disabled}
        disabledStyle={styles.checkbox_disabled}
        checked={checked}
        checkedStyle={styles.checkbox_checked}
        checkedPressed={checked && pressed}
        checkedPressedStyle={styles.checkbox_checked_pressed}
        checkedDisabled={checked && disabled}
        checkedDisabledStyle={styles.checkbox_checked_disabled}
      >
        {checked && (
          <Icon
            icon="CheckmarkOutline16"
            altText="Checkmark"
            color="components.checkbox.color.selected.icon"
            testID={`${testID}-checkmark`}
          />
        )}
      </Box>
      {!!label && (
        <Text testID={`${testID}-label`} style={[styles.label, disabled && styles.label_disabled]}>
          {label}
        </Text>
      )}
    </Pressable>
  );
};
