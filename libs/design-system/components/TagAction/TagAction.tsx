/*
 * Draws a chip that starts an action, by handing styles, text type and an icon colour function to
 * `TagPressable`. That component tracks the press and calls the function with it on each render.
 */
import { useVantileStyles } from '../../theme/useVantileStyles';
import type { TagFaceProps } from '../Tag/TagFace';
import { type PressableTagContent, TagPressable } from '../Tag/TagPressable';
import { type ChipVariant, stylesConfig } from './TagAction.styles';

/** `selected` is only told to screen readers: the chip looks the same. */
interface Props extends PressableTagContent, Pick<TagFaceProps, 'iconOnly'> {
  variant?: ChipVariant;
}

export const TagAction = ({ variant = 'base', disabled = false, testID = 'tag-action', ...props }: Props) => {
  const styles = useVantileStyles(stylesConfig({ variant }), [variant]);

  // Follows the press, as the label does through `text_pressed`. Variant `base`, pressed and not
  // disabled, gives `components.tagAction.color.base.foreground.pressed`.
  const getIconColor = (pressed: boolean) => {
    const state = disabled ? 'disabled' : pressed ? 'pressed' : 'default';
    return `components.tagAction.color.${variant}.foreground.${state}` as const;
  };

  return (
    <TagPressable
      {...props}
      testID={testID}
      disabled={disabled}
      styles={styles}
      textType="body-sm-regular"
      getIconColor={getIconColor}
    />
  );
};
