import { type PressableProps, type StyleProp, View, type ViewStyle } from 'react-native';
import type { IconName } from '../../drawings/icons';
import { createVantileStyledComponent } from '../../theme/createVantileStyledComponent';
import { useStateHandlers } from '../../theme/useStateHandlers';
import { useVantileStyles } from '../../theme/useVantileStyles';
import { TagIcon } from '../Tag/TagIcon';
import { TagPressable } from '../Tag/TagPressable';
import { Text } from '../Text/Text';
import { type ChipVariant, stylesConfig } from './TagAction.styles';

const Face = createVantileStyledComponent(View);
const Label = createVantileStyledComponent(Text);

interface Props {
  /** The label. */
  children?: string;
  variant?: ChipVariant;
  leadingIcon?: IconName;
  trailingIcon?: IconName;
  /** Shown in place of everything else; the label is only spoken. */
  iconOnly?: IconName;
  /** Only told to screen readers: the chip looks the same. */
  selected?: boolean;
  disabled?: boolean;
  onPress?: PressableProps['onPress'];
  style?: StyleProp<ViewStyle>;
  testID?: string;
  accessibilityLabel?: string;
  accessibilityHint?: string;
}

export const TagAction = ({
  children,
  variant = 'base',
  leadingIcon,
  trailingIcon,
  iconOnly,
  selected = false,
  disabled = false,
  onPress,
  style,
  testID = 'tag-action',
  accessibilityLabel = children,
  accessibilityHint,
}: Props) => {
  const styles = useVantileStyles(stylesConfig({ variant }), [variant]);
  const { pressed, onPressIn, onPressOut } = useStateHandlers();
  const state = disabled ? 'disabled' : pressed ? 'pressed' : 'default';
  const icon = { color: `components.tagAction.color.${variant}.foreground.${state}`, testID } as const;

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
      <Face
        testID={`${testID}-container`}
        aria-hidden
        style={styles.tag}
        iconOnly={iconOnly}
        iconOnlyStyle={styles.tag_iconOnly}
        pressed={pressed}
        pressedStyle={styles.tag_pressed}
        disabled={disabled}
        disabledStyle={styles.tag_disabled}
      >
        {iconOnly ? (
          <TagIcon {...icon} position="only" icon={iconOnly} />
        ) : (
          <>
            <TagIcon {...icon} position="leading" icon={leadingIcon} />
            {children && (
              <Label
                type="body-sm-regular"
                style={styles.text}
                pressed={pressed}
                pressedStyle={styles.text_pressed}
                disabled={disabled}
                disabledStyle={styles.text_disabled}
              >
                {children}
              </Label>
            )}
            <TagIcon {...icon} position="trailing" icon={trailingIcon} />
          </>
        )}
      </Face>
    </TagPressable>
  );
};
