import { Platform, View } from 'react-native';
import { createVantileStyledComponent } from '../../theme/createVantileStyledComponent';
import { useVantileStyles } from '../../theme/useVantileStyles';
import { Icon } from '../Icon/Icon';
import { stylesConfig } from './Checkbox.styles';
import { SelectionPressable, type SelectionProps } from './SelectionPressable';

const Box = createVantileStyledComponent(View);

interface Props extends SelectionProps {
  checked?: boolean;
}

export const Checkbox = ({ checked = false, disabled = false, style, testID = 'checkbox', ...props }: Props) => {
  const styles = useVantileStyles(stylesConfig);

  return (
    <SelectionPressable
      {...props}
      testID={testID}
      disabled={disabled}
      accessibilityRole={Platform.OS === 'ios' ? 'switch' : 'checkbox'}
      aria-checked={checked}
      style={[style, styles.container]}
      labelStyle={[styles.label, disabled && styles.label_disabled]}
    >
      {(pressed) => (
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
              color="components.checkbox.color.selected.icon"
              testID={`${testID}-checkmark`}
            />
          )}
        </Box>
      )}
    </SelectionPressable>
  );
};
