/*
 * Draws a chip that can be selected, through `TagPressable`, with styles by variant and an icon
 * colour by state. It keeps no selection of its own: `selected` comes from the caller.
 */
import { useVantileStyles } from '../../theme/useVantileStyles';
import { type PressableTagContent, TagPressable } from '../Tag/TagPressable';
import type { ChipVariant } from '../TagAction/TagAction.styles';
import { stylesConfig } from './TagFilter.styles';

interface Props extends PressableTagContent {
  variant?: ChipVariant;
}

/**
 * `selected` defaults to false and not undefined, so that on iOS `TagPressable` gives an
 * unselected filter the role of a switch, too.
 */
export const TagFilter = ({
  variant = 'base',
  selected = false,
  disabled = false,
  testID = 'tag-filter',
  ...props
}: Props) => {
  const styles = useVantileStyles(stylesConfig({ variant }), [variant]);

  return (
    <TagPressable
      {...props}
      testID={testID}
      selected={selected}
      disabled={disabled}
      styles={styles}
      textType="body-sm-regular"
      getIconColor={(pressed) =>
        `components.tagFilter.color.${variant}.foreground.${getState(selected, pressed, disabled)}`
      }
    />
  );
};

/**
 * Returns the end of a token path, which may have two parts: selected and pressed give
 * `selected.pressed`. Disabled is checked first and hides a selection.
 */
const getState = (selected: boolean, pressed: boolean, disabled: boolean) => {
  if (disabled) return 'disabled';
  if (selected) return pressed ? 'selected.pressed' : 'selected.default';
  return pressed ? 'pressed' : 'default';
};
