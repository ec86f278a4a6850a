import type { Ref } from 'react';
import { Platform, Pressable, View } from 'react-native';
import { pressOnSpace } from '../../accessibility/pressOnSpace';
import { useWords } from '../../accessibility/useWords';
import { withSelectable } from '../../accessibility/withSelectable';
import type { IconName } from '../../drawings/icons';
import { createVantileStyledComponent } from '../../theme/createVantileStyledComponent';
import { useStateHandlers } from '../../theme/useStateHandlers';
import { useVantileStyles } from '../../theme/useVantileStyles';
import type { ColorToken } from '../../theme/VantileTheme';
import { Text } from '../Text/Text';
import { FieldIconDrawing } from '../TextField/FieldIconDrawing';
import { stylesConfig } from './Item.styles';

const SelectablePressable = withSelectable(Pressable);
const Content = createVantileStyledComponent(View);

export interface DropdownOption {
  /** No two options share one. */
  value: string;
  title: string;
  leadingIcon?: IconName;
  helperText?: string;
  disabled?: boolean;
  accessibilityLabel?: string;
  accessibilityHint?: string;
}

interface Props extends DropdownOption {
  ref?: Ref<View>;
  index: number;
  total: number;
  selected: boolean;
  onPressItem: (value: string) => void;
  itemAccessibilityLabel?: (position: number, total: number) => string;
  testID: string;
}

export const Item = ({
  ref,
  value,
  title,
  leadingIcon,
  helperText,
  disabled = false,
  index,
  total,
  selected,
  onPressItem,
  itemAccessibilityLabel,
  testID,
  accessibilityLabel = title,
  accessibilityHint,
}: Props) => {
  const say = useWords();
  const position = { position: index + 1, total };
  const styles = useVantileStyles(stylesConfig);
  const { pressed, onPressIn, onPressOut } = useStateHandlers();
  const textState = [selected && styles.text_selected, disabled && styles.text_disabled];
  const press = () => onPressItem(value);
  const icon = { color: getColor(selected, disabled), testID };

  return (
    <SelectablePressable
      ref={ref}
      testID={testID}
      disabled={disabled}
      onPress={press}
      onPressIn={onPressIn}
      onPressOut={onPressOut}
      accessible
      // The browser's menus have no chosen item.
      {...(Platform.OS === 'web'
        ? { role: 'radio', 'aria-checked': selected }
        : { accessibilityRole: 'menuitem', accessibilityState: { selected, disabled } })}
      accessibilityLabel={accessibilityLabel}
      accessibilityHint={accessibilityHint}
      accessibilityValue={{
        text: itemAccessibilityLabel?.(index + 1, total) ?? say('{{position}} of {{total}}', position),
      }}
      {...pressOnSpace(press, disabled)}
    >
      <Content
        aria-hidden
        style={styles.container}
        pressed={pressed}
        pressedStyle={styles.container_pressed}
        selected={selected}
        selectedStyle={styles.container_selected}
        selectedPressed={selected && pressed}
        selectedPressedStyle={styles.container_selected_pressed}
      >
        <View style={styles.contentContainer}>
          <View style={styles.titleContainer}>
            <FieldIconDrawing {...icon} position="leading" icon={leadingIcon} />
            <Text style={[styles.title, ...textState]}>{title}</Text>
          </View>
          {!!helperText && (
            <Text type="body-xs-regular" style={[styles.helperText, ...textState]}>
              {helperText}
            </Text>
          )}
        </View>
        {selected && <FieldIconDrawing {...icon} position="checkmark" icon="CheckmarkOutline24" />}
      </Content>
    </SelectablePressable>
  );
};

const getColor = (selected: boolean, disabled: boolean): ColorToken => {
  if (disabled) return 'components.dropdown.color.item.foreground.disabled';
  return selected
    ? 'components.dropdown.color.item.foreground.selected'
    : 'components.dropdown.color.item.foreground.default';
};
