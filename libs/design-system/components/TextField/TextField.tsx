/*
 * Draws a text input in a frame, with a label, icons and a line of text below. Focus drives the
 * border, the placeholder and the label; `disabled`, `readOnly` and `state` pick colours. An
 * invisible label is measured, its layout goes to `useFloatingLabel`, and the style that comes
 * back moves the visible one. The text is the owner's if `value` is given; otherwise a ref
 * remembers what was typed.
 */
import { type Ref, useImperativeHandle, useRef } from 'react';
import {
  Platform,
  Pressable,
  type StyleProp,
  TextInput,
  type TextInputProps,
  View,
  type ViewStyle,
} from 'react-native';
import { MAX_FONT_SCALE } from '../../accessibility/accessibilityScale';
import { createVantileStyledComponent } from '../../theme/createVantileStyledComponent';
import { useStateHandlers } from '../../theme/useStateHandlers';
import { useVantileStyles } from '../../theme/useVantileStyles';
import { useVantileTheme } from '../../theme/VantileThemeProvider';
import { Text } from '../Text/Text';
import { type FieldIcon, FieldIconDrawing } from './FieldIconDrawing';
import type { FieldState } from './FieldState';
import { FloatingLabel, MeasuringLabel } from './FloatingLabel';
import { getIconColor, getLabelColors } from './getFieldColors';
import { type FieldColor, getLeadingIconRoom, stylesConfig } from './TextField.styles';
import { useFloatingLabel } from './useFloatingLabel';

const Frame = createVantileStyledComponent(Pressable);

/**
 * What a `ref` to the field offers, in place of the whole `TextInput`.
 */
export type TextFieldHandle = Pick<
  TextInput,
  'focus' | 'blur' | 'isFocused' | 'clear' | 'measure' | 'measureInWindow' | 'measureLayout'
>;

/**
 * `style` is left out of the input's props because here it belongs to the outer view, and
 * `readOnly` because the field works it out together with `disabled`.
 */
export interface TextFieldProps extends Omit<TextInputProps, 'style' | 'readOnly'> {
  ref?: Ref<TextFieldHandle>;
  label?: string;
  /** Shows while the field is in focus. */
  placeholder?: string;
  /**
   * Changes colours only. It doesn't decide whether `negativeText` shows.
   */
  state?: FieldState;
  backgroundColor?: FieldColor;
  disabled?: boolean;
  readOnly?: boolean;
  hintText?: string;
  /** Shows where there is no `hintText`. */
  negativeText?: string;
  /** Stands below the field at its end: a count of characters, for example. */
  validationText?: string;
  /**
   * Comes before the field's own container style, so it can't change width or gap.
   */
  style?: StyleProp<ViewStyle>;
}

interface Props extends TextFieldProps {
  tokens: 'inputField' | 'textArea';
  testID: string;
  height?: number;
  leadingIcon?: FieldIcon;
  trailingIcon?: FieldIcon;
  validationIcon?: FieldIcon;
}

/** What an input field and a text area have in common. */
export const TextField = ({
  ref,
  tokens,
  testID,
  height,
  label,
  placeholder,
  state = 'default',
  backgroundColor = 'alias.color.elevation.base',
  disabled = false,
  readOnly = false,
  leadingIcon,
  trailingIcon,
  validationIcon,
  hintText,
  negativeText,
  validationText,
  onChangeText,
  onFocus,
  onBlur,
  value,
  accessibilityLabel = label,
  accessibilityHint,
  style,
  ...inputProps
}: Props) => {
  // The label's shift needs plain numbers from the theme, not only finished styles.
  const theme = useVantileTheme();
  const { color, spacing, borderWidth } = theme.components[tokens];
  // A boolean, because an icon may be an inline function, which would be new on each render and
  // make the styles' dependencies change.
  const hasLeadingIcon = Boolean(leadingIcon);
  // The list has to name everything that `stylesConfig` gets, or the field would keep old styles.
  const styles = useVantileStyles(stylesConfig({ tokens, state, backgroundColor, hasLeadingIcon, height }), [
    tokens,
    state,
    backgroundColor,
    hasLeadingIcon,
    height,
  ]);
  const inputRef = useRef<TextInput>(null);
  // A ref and not state, so that typing in a field without a `value` doesn't by itself render it
  // again.
  const typedText = useRef('');
  const handlers = useStateHandlers();
  const { focused } = handlers;
  const condition = { disabled, readOnly, state };
  // Either one stops editing and keeps a press on the frame from moving the focus to the input.
  const isLocked = disabled || readOnly;
  const icon = { color: getIconColor(condition), testID };

  // In focus or with a filled `value` the label floats; an empty `value` out of focus lets it
  // rest. The upward way is padding plus border, since the label rests one padding inside the
  // border: 16 and 2 would give 18. `x` is the same icon room that the styles add to the label's
  // left edge.
  const { labelStyle, onLayout } = useFloatingLabel({
    focused,
    floating: focused || Boolean(value),
    // With a `value` that alone decides: the owner may have changed what was typed.
    typedText: value === undefined ? typedText : undefined,
    colors: getLabelColors(color.label, condition),
    shift: { x: hasLeadingIcon ? getLeadingIconRoom(theme) : 0, y: spacing.padding + borderWidth.focused },
  });

  // Without a dependency list the handle is made anew after each render. Its methods look up the
  // input when called, so they do nothing before it is mounted.
  useImperativeHandle(ref, () => ({
    focus: () => inputRef.current?.focus(),
    blur: () => inputRef.current?.blur(),
    // Answers false, not undefined, while there is no input.
    isFocused: () => inputRef.current?.isFocused() ?? false,
    // Forgets the typed text as well, or the label could go on floating over an empty field.
    // `onChangeText` isn't called here, so an owner with a `value` has to empty that too.
    clear: () => {
      typedText.current = '';
      inputRef.current?.clear();
    },
    // Without a mounted input the callback is not called.
    measure: (callback) => inputRef.current?.measure(callback),
    measureInWindow: (callback) => inputRef.current?.measureInWindow(callback),
    measureLayout: (...measurement) => inputRef.current?.measureLayout(...measurement),
  }));

  // The frame is no stop for screen readers or the tab key; the input inside is. `inputProps` is
  // spread last on the input, so what a caller passes there replaces the field's own props, such
  // as `cursorColor`.
  return (
    <View aria-disabled={disabled} style={[style, styles.container]}>
      <MeasuringLabel label={label} styles={styles} onLayout={onLayout} />
      <Frame
        testID={`${testID}-container`}
        accessible={false}
        tabIndex={-1}
        disabled={isLocked}
        onPress={() => inputRef.current?.focus()}
        style={styles.textInputContainer}
        focused={focused}
        focusedStyle={styles.textInputContainer_focused}
        isLocked={isLocked}
        isLockedStyle={styles.textInputContainer_disabled}
        readOnly={readOnly}
        readOnlyStyle={styles.textInputContainer_readOnly}
      >
        <FloatingLabel label={label} styles={styles} labelStyle={labelStyle} />
        {Platform.OS === 'android' && !!label && (
          <Text nativeID={label} style={styles.hiddenAccessibleText}>
            {label}
          </Text>
        )}
        <FieldIconDrawing {...icon} position="leading" icon={leadingIcon} />
        <TextInput
          ref={inputRef}
          testID={testID}
          value={value}
          onFocus={(event) => {
            // Focus has to be recorded here as well as reported. `onFocus` is taken out of the
            // props above, because within `inputProps` it would replace this handler and the field
            // would never look focused.
            handlers.onFocus();
            onFocus?.(event);
          }}
          onBlur={(event) => {
            // Takes the focus look back before the caller hears of it; the placeholder goes with
            // it.
            handlers.onBlur();
            onBlur?.(event);
          }}
          onChangeText={(text) => {
            // Noted before the caller is told, so that a render the caller starts finds the new
            // text. It is noted with a `value`, too, but then not handed to the label.
            typedText.current = text;
            onChangeText?.(text);
          }}
          placeholder={focused ? placeholder : undefined}
          placeholderTextColor={color.ios.placeholder[disabled ? 'disabled' : 'default']}
          cursorColor={color.cursor}
          selectionColor={color.cursor}
          maxFontSizeMultiplier={MAX_FONT_SCALE}
          editable={!isLocked}
          accessibilityLabel={accessibilityLabel}
          accessibilityHint={accessibilityHint}
          // Only Android looks for the label by name; the browser would look for an element with that id.
          accessibilityLabelledBy={Platform.OS === 'android' ? label : undefined}
          aria-disabled={isLocked}
          style={[styles.textInput, disabled && styles.textInput_disabled, readOnly && styles.textInput_readOnly]}
          {...inputProps}
        />
        <FieldIconDrawing {...icon} position="trailing" icon={trailingIcon} />
        <FieldIconDrawing {...icon} position="validation" icon={validationIcon} />
      </Frame>
      <View style={styles.textContainer}>
        {!!(hintText || negativeText) && (
          <Text
            type="body-sm-regular"
            testID={`${testID}-hint-error-text`}
            style={[styles.hintNegativeText, disabled && styles.text_disabled, readOnly && styles.text_readOnly]}
          >
            {hintText || negativeText}
          </Text>
        )}
        {!!validationText && (
          <Text
            type="body-sm-regular"
            testID={`${testID}-validation-text`}
            style={[styles.validationText, disabled && styles.text_disabled, readOnly && styles.text_readOnly]}
          >
            {validationText}
          </Text>
        )}
      </View>
    </View>
  );
};
