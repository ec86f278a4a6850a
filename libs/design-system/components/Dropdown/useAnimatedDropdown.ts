import { useVantileTheme } from '../../theme/VantileThemeProvider';
import type { FieldState } from '../TextField/FieldState';
import { useFloatingLabel } from '../TextField/useFloatingLabel';

interface Options {
  /** Of the choice that the trigger shows. */
  value?: string;
  focused: boolean;
  disabled: boolean;
  state: FieldState;
}

/** The label rests in the trigger until a choice or the open list needs its place. */
export const useAnimatedDropdown = ({ value, focused, disabled, state }: Options) => {
  const { color, spacing, borderWidth } = useVantileTheme().components.dropdown;
  const active = state === 'default' ? color.label.default : color.label[state].default;

  return useFloatingLabel({
    focused,
    floating: focused || value !== undefined,
    colors: disabled
      ? { inactive: color.label.disabled, active: color.label.disabled }
      : { inactive: color.label.inactive, active },
    shift: { x: 0, y: spacing.container.padding + borderWidth.focused },
  });
};
