/*
 * Draws a ring with a dot and leaves the press handling to `SelectionPressable`, which receives
 * the drawing as a function of the pressed flag. Selection comes in as a prop and is not stored,
 * so a press changes the look only once the caller passes a new `selected`.
 */
import { Platform, View } from 'react-native';
import { createVantileStyledComponent } from '../../theme/createVantileStyledComponent';
import { useVantileStyles } from '../../theme/useVantileStyles';
import { SelectionPressable, type SelectionProps } from '../Checkbox/SelectionPressable';
import { stylesConfig } from './RadioButton.styles';

/**
 * Takes state flags and, beside them, a style named after each flag.
 */
const Circle = createVantileStyledComponent(View);

interface Props extends SelectionProps {
  selected?: boolean;
}

/** One of several choices. The caller decides which is selected. */
export const RadioButton = ({
  selected = false,
  disabled = false,
  style,
  testID = 'radio-button',
  ...props
}: Props) => {
  const styles = useVantileStyles(stylesConfig);

  // The combined flags let a selected button look different when it is pressed or disabled. Ring
  // and dot share one set, so they cannot disagree.
  const renderCircles = (pressed: boolean) => {
    const states = {
      pressed,
      disabled,
      selected,
      selectedPressed: selected && pressed,
      selectedDisabled: selected && disabled,
    };
    // Hidden from assistive technology, because the surrounding pressable already carries the role
    // and state.
    return (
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
    );
  };

  // On iOS the role is `switch`, elsewhere `radio`. `styles.container` follows the caller's style
  // and wins where both set a value.
  return (
    <SelectionPressable
      {...props}
      testID={testID}
      disabled={disabled}
      accessibilityRole={Platform.OS === 'ios' ? 'switch' : 'radio'}
      // In the browser a radio button is checked, not selected.
      {...(Platform.OS === 'web' ? { 'aria-checked': selected } : { accessibilityState: { selected, disabled } })}
      style={[style, styles.container]}
      labelStyle={[styles.label, disabled && styles.label_disabled]}
    >
      {renderCircles}
    </SelectionPressable>
  );
};
