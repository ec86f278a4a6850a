/*
 * Draws a tag as either a plain view or a pressable, around one shared face. The look picks the
 * styles and, together with `selected` and `disabled`, the icon's colour. Both branches get the
 * same `face` object, so label, icons and styles can't differ between them. `onPress` goes to the
 * pressable alone.
 */
import { View } from 'react-native';
import { speakForChildren } from '../../accessibility/speakForChildren';
import { useVantileStyles } from '../../theme/useVantileStyles';
import type { ColorToken } from '../../theme/VantileTheme';
import { stylesConfig, type TagLook } from './Tag.styles';
import { TagFace } from './TagFace';
import { type PressableTagContent, TagPressable } from './TagPressable';

/** Only an interactive tag takes presses. */
interface Props extends PressableTagContent, Partial<TagLook> {}

export const Tag = ({
  children = '',
  size = 'md',
  type = 'static',
  variant = 'primary',
  radius = 'rectangular',
  color,
  backgroundColor,
  borderColor,
  selected = false,
  disabled = false,
  onPress,
  style,
  testID = 'tag',
  accessibilityLabel = children,
  accessibilityHint,
  ...icons
}: Props) => {
  // All seven keys are there even when undefined, so `Object.values` gives a dependency list of
  // constant length and order.
  const look = { size, type, variant, radius, color, backgroundColor, borderColor };
  const styles = useVantileStyles(stylesConfig(look), Object.values(look));
  // Worked out once for both branches, so a press leaves the icon's colour as it is.
  const iconColor = getIconColor(look, selected, disabled);
  const face = { ...icons, children, selected, disabled, styles, testID, numberOfLines: 1 };

  if (type === 'static') {
    return (
      <View
        testID={testID}
        style={[style, styles.container]}
        {...speakForChildren(accessibilityLabel, accessibilityHint)}
      >
        <TagFace {...face} textType={`body-${size}-bold`} iconColor={iconColor} />
      </View>
    );
  }

  return (
    <TagPressable
      {...face}
      textType={`body-${size}-bold`}
      getIconColor={() => iconColor}
      onPress={onPress}
      style={style}
      accessibilityLabel={accessibilityLabel}
      accessibilityHint={accessibilityHint}
    />
  );
};

/**
 * Disabled wins over selected, and both win over the caller's `color`. A static primary tag
 * without a `color` gets `components.tag.color.static.primary.foreground.default`.
 */
const getIconColor = ({ type, variant, color }: TagLook, selected: boolean, disabled: boolean) => {
  if (disabled) return `components.tag.color.interactive.${variant}.foreground.disabled` as const;
  if (selected) return `components.tag.color.interactive.${variant}.foreground.selected` as const;
  return (color ?? `components.tag.color.${type}.${variant}.foreground.default`) as ColorToken;
};
