import { type PressableProps, type StyleProp, View, type ViewStyle } from 'react-native';
import { speakForChildren } from '../../accessibility/speakForChildren';
import type { IconName } from '../../drawings/icons';
import { createVantileStyledComponent } from '../../theme/createVantileStyledComponent';
import { useStateHandlers } from '../../theme/useStateHandlers';
import { useVantileStyles } from '../../theme/useVantileStyles';
import type { ColorToken } from '../../theme/VantileTheme';
import { Text } from '../Text/Text';
import { stylesConfig, type TagLook } from './Tag.styles';
import { TagIcon } from './TagIcon';
import { TagPressable } from './TagPressable';

const Face = createVantileStyledComponent(View);
const Label = createVantileStyledComponent(Text);

export interface TagProps extends Partial<TagLook> {
  /** The label. */
  children?: string;
  leadingIcon?: IconName;
  trailingIcon?: IconName;
  selected?: boolean;
  disabled?: boolean;
  /** For an interactive tag. */
  onPress?: PressableProps['onPress'];
  style?: StyleProp<ViewStyle>;
  testID?: string;
  accessibilityLabel?: string;
  accessibilityHint?: string;
}

export const Tag = ({
  children,
  size = 'md',
  type = 'static',
  variant = 'primary',
  radius = 'rectangular',
  color,
  backgroundColor,
  borderColor,
  leadingIcon,
  trailingIcon,
  selected = false,
  disabled = false,
  onPress,
  style,
  testID = 'tag',
  accessibilityLabel = children,
  accessibilityHint,
}: TagProps) => {
  const look = { size, type, variant, radius, color, backgroundColor, borderColor };
  const styles = useVantileStyles(stylesConfig(look), Object.values(look));
  const { pressed, onPressIn, onPressOut } = useStateHandlers();
  const icon = { color: getIconColor(look, selected, disabled), testID };

  const face = (
    <Face
      testID={`${testID}-container`}
      aria-hidden
      style={styles.tag}
      selected={selected}
      selectedStyle={styles.tag_selected}
      pressed={pressed}
      pressedStyle={styles.tag_pressed}
      disabled={disabled}
      disabledStyle={styles.tag_disabled}
      selectedPressed={selected && pressed}
      selectedPressedStyle={styles.tag_selectedPressed}
    >
      <TagIcon {...icon} position="leading" icon={leadingIcon} />
      <Label
        type={`body-${size}-bold`}
        numberOfLines={1}
        ellipsizeMode="tail"
        style={styles.text}
        selected={selected}
        selectedStyle={styles.text_selected}
        disabled={disabled}
        disabledStyle={styles.text_disabled}
      >
        {children}
      </Label>
      <TagIcon {...icon} position="trailing" icon={trailingIcon} />
    </Face>
  );

  if (type === 'static') {
    return (
      <View
        testID={testID}
        style={[style, styles.container]}
        {...speakForChildren(accessibilityLabel, accessibilityHint)}
      >
        {face}
      </View>
    );
  }

  return (
    <TagPressable
      testID={testID}
      style={[style, styles.container]}
      selected={selected}
      disabled={disabled}
      onPress={onPress}
      onPressIn={onPressIn}
      onPressOut={onPressOut}
      accessibilityLabel={accessibilityLabel}
      accessibilityHint={accessibilityHint}
    >
      {face}
    </TagPressable>
  );
};

const getIconColor = ({ type, variant, color }: TagLook, selected: boolean, disabled: boolean) => {
  if (disabled) return `components.tag.color.interactive.${variant}.foreground.disabled` as const;
  if (selected) return `components.tag.color.interactive.${variant}.foreground.selected` as const;
  return (color ?? `components.tag.color.${type}.${variant}.foreground.default`) as ColorToken;
};
