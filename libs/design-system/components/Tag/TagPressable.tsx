import { Platform, Pressable, type PressableProps } from 'react-native';
import { withSelectable } from '../../accessibility/withSelectable';

const SelectablePressable = withSelectable(Pressable);

interface Props extends PressableProps {
  selected: boolean;
  disabled: boolean;
}

/** The touch area of the tags that can be pressed, and the one element of theirs that speaks. */
export const TagPressable = ({ selected, disabled, ...props }: Props) => (
  <SelectablePressable
    accessible
    accessibilityRole={Platform.OS === 'ios' ? 'switch' : 'button'}
    accessibilityState={{ selected, disabled }}
    // The browser's word for a button that stays selected.
    {...(Platform.OS === 'web' && { 'aria-pressed': selected })}
    disabled={disabled}
    {...props}
  />
);
