import { type PressableProps, type StyleProp, View, type ViewStyle } from 'react-native';
import type { IconName } from '../../drawings/icons';
import { createVantileStyledComponent } from '../../theme/createVantileStyledComponent';
import { useStateHandlers } from '../../theme/useStateHandlers';
import { useVantileStyles } from '../../theme/useVantileStyles';
import { TagIcon } from '../Tag/TagIcon';
import { TagPressable } from '../Tag/TagPressable';
import type { ChipVariant } from '../TagAction/TagAction.styles';
import { Text } from '../Text/Text';
import { stylesConfig } from './TagFilter.styles';

const Face = createVantileStyledComponent(View);
const Label = createVantileStyledComponent(Text);

interface Props {
  /** The label. */
  children?: string;
  variant?: ChipVariant;
  leadingIcon?: IconName;
  trailingIcon?: IconName;
  selected?: boolean;
  disabled?: boolean;
  onPress?: PressableProps['onPress'];
  style?: StyleProp<ViewStyle>;
  testID?: string;
  accessibilityLabel?: string;
  accessibilityHint?: string;
}

export const TagFilter = ({
  children,
  variant = 'base',
  leadingIcon,
  trailingIcon,
  selected = false,
  disabled = false,
  onPress,
  style,
  testID = 'tag-filter',
  accessibilityLabel = children,
  accessibilityHint,
}: Props) => {
  const styles = useVantileStyles(stylesConfig({ variant }), [variant]);
  const { pressed, onPressIn, onPressOut } = useStateHandlers();
  const state = getState(selected, pressed, disabled);
  const icon = { color: `components.tagFilter.color.${variant}.foreground.${state}`, testID } as const;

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
        {children && (
          <Label
            type="body-sm-regular"
            style={styles.text}
            selected={selected}
            selectedStyle={styles.text_selected}
            pressed={pressed}
            pressedStyle={styles.text_pressed}
            disabled={disabled}
            disabledStyle={styles.text_disabled}
            selectedPressed={selected && pressed}
            selectedPressedStyle={styles.text_selectedPressed}
          >
            {children}
          </Label>
        )}
        <TagIcon {...icon} position="trailing" icon={trailingIcon} />
      </Face>
    </TagPressable>
  );
};

const getState = (selected: boolean, pressed: boolean, disabled: boolean) => {
  if (disabled) return 'disabled';
  if (selected) return pressed ? 'selected.pressed' : 'selected.default';
  return pressed ? 'pressed' : 'default';
};
