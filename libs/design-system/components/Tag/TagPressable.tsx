import { Platform, Pressable, type PressableProps } from 'react-native';
import { withSelectable } from '../../accessibility/withSelectable';
import { useStateHandlers } from '../../theme/useStateHandlers';
import type { ColorToken } from '../../theme/VantileTheme';
import { type TagContent, TagFace, type TagFaceProps } from './TagFace';

const SelectablePressable = withSelectable(Pressable);

/** What the tags that can be pressed take. The caller decides whether a press changes `selected`. */
export interface PressableTagContent extends TagContent {
  /** Left out, the tag is a plain button to screen readers. */
  selected?: boolean;
  disabled?: boolean;
  onPress?: PressableProps['onPress'];
}

interface Props
  extends PressableTagContent,
    Pick<TagFaceProps, 'iconOnly' | 'styles' | 'textType' | 'numberOfLines' | 'testID'> {
  testID: string;
  getIconColor: (pressed: boolean) => ColorToken;
}

/** A tag that can be pressed. */
export const TagPressable = ({
  selected,
  disabled = false,
  onPress,
  style,
  accessibilityLabel,
  accessibilityHint,
  getIconColor,
  ...face
}: Props) => {
  const { pressed: isTouched, onPressIn, onPressOut } = useStateHandlers();
  const pressed = isTouched && !disabled;

  return (
    <SelectablePressable
      testID={face.testID}
      accessible
      accessibilityRole={Platform.OS === 'ios' && selected !== undefined ? 'switch' : 'button'}
      accessibilityState={{ selected, disabled }}
      // The browser's word for a button that stays selected.
      {...(Platform.OS === 'web' && { 'aria-pressed': selected })}
      accessibilityLabel={accessibilityLabel ?? face.children}
      accessibilityHint={accessibilityHint}
      disabled={disabled}
      onPress={onPress}
      onPressIn={onPressIn}
      onPressOut={onPressOut}
      style={[style, face.styles.container]}
    >
      <TagFace {...face} selected={selected} pressed={pressed} disabled={disabled} iconColor={getIconColor(pressed)} />
    </SelectablePressable>
  );
};
