/*
 * Shows a field with the chosen option's title and, once pressed, a list of options in a window
 * above the screen. The owner holds the value; the dropdown keeps just whether the list is open. A
 * press on the field opens the window, where the panel measures the field through a shared ref to
 * find its place. A pressed row is reported to the owner and closes the list, while a press beside
 * it closes it without a report.
 */
import { useRef, useState } from 'react';
import {
  Platform,
  Pressable,
  type StyleProp,
  TextInput,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { MAX_FONT_SCALE } from '../../accessibility/accessibilityScale';
import { useWords } from '../../accessibility/useWords';
import { createVantileStyledComponent } from '../../theme/createVantileStyledComponent';
import type { VantileStyle } from '../../theme/stylesConfig';
import { useVantileStyles } from '../../theme/useVantileStyles';
import { useVantileTheme } from '../../theme/VantileThemeProvider';
import { ClosingLayer } from '../Overlay/Overlay';
import { OverlayWindow } from '../Overlay/OverlayWindow';
import { Text } from '../Text/Text';
import { type FieldIcon, FieldIconDrawing } from '../TextField/FieldIconDrawing';
import { type FieldState, getStatePrefix } from '../TextField/FieldState';
import { FloatingLabel, MeasuringLabel } from '../TextField/FloatingLabel';
import type { FieldColor } from '../TextField/TextField.styles';
import { stylesConfig } from './Dropdown.styles';
import { DropdownPanel } from './DropdownPanel';
import type { DropdownOption } from './Item';
import { useAnimatedDropdown } from './useAnimatedDropdown';

/**
 * Created once, outside the component: a component type made during a render would be new each
 * time, and React would mount the field again.
 */
const Trigger = createVantileStyledComponent(Pressable);

/**
 * What isn't named here goes to the read-only text input that shows the title, not to the trigger.
 * It is spread after the input's own props, so it can replace them, `editable` and `style` aside
 * from the types' `style` included.
 */
interface Props extends Omit<TextInputProps, 'style' | 'value'> {
  /**
   * The selected title is looked up here in each render, so a changed title shows at once.
   */
  items: readonly DropdownOption[];
  /** The selected option's. The dropdown never changes it: `onValueChange` asks for a new one. */
  value?: string;
  /**
   * Gets the pressed row's value. It isn't compared with the current one here.
   */
  onValueChange?: (value: string) => void;
  /**
   * Also names the trigger and the list for screen readers unless `accessibilityLabel` is given.
   */
  label?: string;
  /** Shows while the list is open and nothing is selected. */
  placeholder?: string;
  /**
   * Stands between the value and the chevron and takes its colour from `state`.
   */
  statusIcon?: FieldIcon;
  /**
   * Colours the border, the status icon and the hint; `disabled` outranks it for the icon and the
   * texts.
   */
  state?: FieldState;
  backgroundColor?: FieldColor;
  disabled?: boolean;
  /**
   * Limited to one line, as is the text that replaces it.
   */
  hintText?: string;
  /** Shows where there is no `hintText`. */
  negativeText?: string;
  /**
   * Comes before the field's own container style, which therefore keeps its width of 100% and its
   * gap.
   */
  style?: StyleProp<ViewStyle>;
  /** The trigger's style. */
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Names the layer beside the list; "Dismiss dropdown" stands in when it is missing.
   */
  closeDropdownAcccessibilityLabel?: string;
  closeDropdownAcccessibilityHint?: string;
  /**
   * Handed through the panel to each row unchanged.
   */
  itemAccessibilityLabel?: (position: number, total: number) => string;
}

// Devices do so by themselves.
const CUT_WITH_ELLIPSIS = Platform.OS === 'web' && ({ textOverflow: 'ellipsis' } as TextStyle);

export const Dropdown = ({
  items,
  value,
  onValueChange,
  label,
  placeholder,
  statusIcon,
  state = 'default',
  backgroundColor = 'alias.color.elevation.base',
  disabled = false,
  hintText,
  negativeText,
  style,
  containerStyle,
  testID = 'dropdown',
  accessibilityLabel = label,
  accessibilityHint,
  closeDropdownAcccessibilityLabel,
  closeDropdownAcccessibilityHint,
  itemAccessibilityLabel,
  ...inputProps
}: Props) => {
  const say = useWords();
  // The config is a new object in each render, so the list names the two values that it really
  // depends on.
  const styles = useVantileStyles(stylesConfig({ state, backgroundColor }), [state, backgroundColor]);
  // `placeholderTextColor` is a prop and not a style, so it gets a colour from the theme here
  // instead of a token's path.
  const { foreground } = useVantileTheme().components.dropdown.color.ios;
  // Filled by the trigger and read by the panel, which lies in another window and can't know the
  // field's place otherwise.
  const triggerRef = useRef<View>(null);
  const [isVisible, setIsVisible] = useState(false);
  const close = () => setIsVisible(false);
  // Undefined without a value and also with one that no option has; the field then looks empty. An
  // empty string can still match an option.
  const selected = items.find((item) => item.value === value);
  // Gets the value of the option that was found, not the prop: a value without an option shows no
  // title, so the label must not make room for one.
  const { labelStyle, onLayout } = useAnimatedDropdown({ value: selected?.value, focused: isVisible, disabled, state });

  const foregroundState = disabled ? 'disabled' : 'default';
  // Shared by the icons of the selected option and the chevron, which turn grey-or-default with
  // `disabled` alone; the status icon has its own colour.
  const icon = { color: `components.dropdown.color.foreground.${foregroundState}`, testID } as const;
  const statusColor = disabled
    ? icon.color
    : (`components.dropdown.color.foreground.${getStatePrefix(state)}default` as const);

  // In the browser the text input is inert, so the trigger around it is the one thing to focus and
  // press. The double negation before the hint turns an empty string into false, since React
  // Native rejects bare text outside a `Text`.
  return (
    <>
      <View aria-disabled={disabled} style={[style, styles.container]}>
        <MeasuringLabel label={label} styles={styles} onLayout={onLayout} />
        <Trigger
          fRef={triggerRef}
          testID={testID}
          disabled={disabled}
          onPress={() => setIsVisible(true)}
          accessible
          accessibilityHint={accessibilityHint}
          {...(Platform.OS === 'web'
            ? {
                role: 'button',
                'aria-haspopup': 'dialog',
                'aria-expanded': isVisible,
                // A button has no value in the browser: its name tells the choice.
                accessibilityLabel: [accessibilityLabel, selected?.title].filter(Boolean).join(', '),
              }
            : {
                accessibilityRole: 'menu',
                accessibilityLabel,
                accessibilityValue: { text: selected?.value },
                accessibilityState: { disabled, selected: Boolean(selected?.value) },
              })}
          style={[containerStyle as VantileStyle, styles.dropdownContainer]}
          isVisible={isVisible}
          isVisibleStyle={styles.dropdownContainer_isVisible}
          isDisabled={disabled}
          isDisabledStyle={styles.dropdownContainer_disabled}
        >
          <FloatingLabel label={label} styles={styles} labelStyle={labelStyle} />
          <View aria-hidden style={styles.valueContainer} {...(Platform.OS === 'web' && { inert: true })}>
            <FieldIconDrawing {...icon} position="selected-item" icon={selected?.leadingIcon} />
            <TextInput
              testID={`${testID}-selected-item-text`}
              value={selected?.title ?? ''}
              editable={false}
              placeholder={isVisible ? placeholder : undefined}
              placeholderTextColor={disabled ? foreground.disabled : foreground.placeholder}
              maxFontSizeMultiplier={MAX_FONT_SCALE}
              style={[styles.textInput, disabled && styles.textInput_disabled, CUT_WITH_ELLIPSIS]}
              {...inputProps}
            />
          </View>
          <FieldIconDrawing icon={statusIcon} position="status" color={statusColor} testID={testID} />
          <FieldIconDrawing
            {...icon}
            position="chevron"
            icon={isVisible ? 'ChevronUpFilled24' : 'ChevronDownFilled24'}
          />
        </Trigger>
        {!!(hintText || negativeText) && (
          <Text
            type="body-sm-regular"
            numberOfLines={1}
            testID={`${testID}-hint-error-text`}
            style={[styles.hintNegativeText, disabled && styles.text_disabled]}
          >
            {hintText || negativeText}
          </Text>
        )}
      </View>
      <OverlayWindow visible={isVisible} onRequestClose={close} accessibilityLabel={accessibilityLabel}>
        <DropdownPanel
          items={items}
          selectedValue={selected?.value}
          onPressItem={(pressedValue) => {
            // The owner hears of the choice first, but closing doesn't wait for an answer. If the
            // owner keeps the old value, the list closes all the same and the field still shows
            // the old title.
            onValueChange?.(pressedValue);
            close();
          }}
          itemAccessibilityLabel={itemAccessibilityLabel}
          triggerRef={triggerRef}
          accessibilityLabel={accessibilityLabel}
          testID={testID}
        />
        <ClosingLayer
          testID={`${testID}-overlay`}
          onClose={close}
          accessibilityLabel={closeDropdownAcccessibilityLabel ?? say('Dismiss dropdown')}
          accessibilityHint={closeDropdownAcccessibilityHint}
        />
      </OverlayWindow>
    </>
  );
};
