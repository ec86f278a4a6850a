import type { ReactNode } from 'react';
import { Pressable, type PressableProps, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { pressOnSpace } from '../../accessibility/pressOnSpace';
import { withSelectable } from '../../accessibility/withSelectable';
import { useStateHandlers } from '../../theme/useStateHandlers';
import { Text } from '../Text/Text';

const SelectablePressable = withSelectable(Pressable);

/** What checkboxes and radio buttons take. */
export interface SelectionProps {
  disabled?: boolean;
  /** The caller decides what a press changes. */
  onPress?: NonNullable<PressableProps['onPress']>;
  label?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  accessibilityLabel?: string;
  accessibilityHint?: string;
}

type State = Pick<PressableProps, 'accessibilityRole' | 'accessibilityState' | 'aria-checked'>;

interface Props extends SelectionProps, State {
  labelStyle: StyleProp<TextStyle>;
  /** Draws the box or the circle. */
  children: (pressed: boolean) => ReactNode;
}

/** A box or circle with its label: one area to press, and one element for screen readers. */
export const SelectionPressable = ({
  disabled = false,
  onPress,
  label,
  labelStyle,
  testID,
  accessibilityLabel = label,
  children,
  ...props
}: Props) => {
  const { pressed, onPressIn, onPressOut } = useStateHandlers();

  return (
    <SelectablePressable
      {...props}
      testID={testID}
      disabled={disabled}
      onPress={onPress}
      onPressIn={onPressIn}
      onPressOut={onPressOut}
      accessibilityLabel={accessibilityLabel}
      {...pressOnSpace(onPress, disabled)}
    >
      {children(pressed && !disabled)}
      {!!label && (
        <Text testID={`${testID}-label`} style={labelStyle}>
          {label}
        </Text>
      )}
    </SelectablePressable>
  );
};
