/*
 * Renders a labelled button on top of `FacePressable`. The outer element gets the handler, the
 * accessibility texts and the caller's style; the `face` object carries the look, each flag next
 * to the style it switches on. Loading changes only what is seen and announced, so presses still
 * reach `onPress`.
 */
import { Platform, type PressableProps, type StyleProp, View, type ViewStyle } from 'react-native';
import { useWords } from '../../accessibility/useWords';
import type { IconName } from '../../drawings/icons';
import { useVantileStyles } from '../../theme/useVantileStyles';
import { Icon } from '../Icon/Icon';
import { Spinner } from '../Spinner/Spinner';
import { Text } from '../Text/Text';
import { stylesConfig } from './Button.styles';
import { FacePressable } from './FacePressable';
import { type ButtonLook, getForeground } from './getForeground';

export interface ButtonProps extends Partial<ButtonLook> {
  /** The label. */
  children: string;
  size?: 'lg' | 'sm';
  disabled?: boolean;
  /** Shows a spinner in place of the label. Presses still count: add `disabled` to block them. */
  loading?: boolean;
  fullWidth?: boolean;
  leadingIcon?: IconName;
  trailingIcon?: IconName;
  onPress?: PressableProps['onPress'];
  /**
   * Goes on the outer element, not on the visible face. `fullWidth` comes after it and wins where
   * both set `flex` or `alignSelf`.
   */
  style?: StyleProp<ViewStyle>;
  testID?: string;
  /**
   * The label by default. It has to be set on the outer element because the face, with the visible
   * text in it, is hidden from screen readers.
   */
  accessibilityLabel?: string;
  accessibilityHint?: string;
  /**
   * Spoken in place of "Loading" while `loading` is set. It is used as given, without going
   * through `say`, so it must already be in the user's language.
   */
  loadingAccessibilityLabel?: string;
}

export const Button = ({
  children,
  variant = 'primary',
  appearance = 'brand',
  size = 'lg',
  disabled = false,
  loading = false,
  fullWidth = false,
  leadingIcon,
  trailingIcon,
  onPress,
  style,
  testID = 'button',
  accessibilityLabel = children,
  accessibilityHint,
  loadingAccessibilityLabel,
}: ButtonProps) => {
  const say = useWords();
  // The list repeats the arguments the config is built from; one added to the config has to be
  // added here as well.
  const styles = useVantileStyles(stylesConfig({ variant, appearance, size }), [variant, appearance, size]);
  // Shared by the label and both icons. Disabling changes it for secondary and tertiary buttons
  // only: a disabled brand primary still gets
  // `components.button.color.brand.primary.foreground.default`.
  const foreground = getForeground('button', { variant, appearance }, disabled);
  const isPrimary = variant === 'primary';
  // A tertiary button has both flags false, so at rest it has neither background nor border, and
  // when disabled it shows this by its foreground alone.
  const isSecondary = variant === 'secondary';

  // The spinner is one step below the button in size, `sm` in a large button and `xs` in a small
  // one. It is `primary` just for brand buttons that are secondary or tertiary; a negative
  // tertiary one gets `neutral`.
  return (
    <FacePressable
      testID={testID}
      onPress={onPress}
      disabled={disabled}
      style={[style, fullWidth && styles.fullWidth]}
      accessibilityLabel={accessibilityLabel}
      accessibilityHint={accessibilityHint}
      accessibilityValue={loading ? { text: loadingAccessibilityLabel ?? say('Loading') } : undefined}
      // Buttons have no value in the browser; on devices the value says it already.
      aria-busy={Platform.OS === 'web' && loading ? true : undefined}
      face={{
        style: [styles.button, fullWidth && styles.face_fullWidth],
        isPrimary,
        isPrimaryStyle: styles.button_isPrimary,
        isSecondary,
        isSecondaryStyle: styles.button_isSecondary,
        pressedStyle: styles.button_pressed,
        isPrimaryDisabled: isPrimary && disabled,
        isPrimaryDisabledStyle: styles.button_isPrimary_disabled,
        isSecondaryDisabled: isSecondary && disabled,
        isSecondaryDisabledStyle: styles.button_isSecondary_disabled,
        loading,
        loadingStyle: styles.button_loading,
      }}
    >
      {loading && (
        <Spinner
          testID="button-spinner"
          size={size === 'lg' ? 'sm' : 'xs'}
          variant={appearance === 'brand' && !isPrimary ? 'primary' : 'neutral'}
          allowAccessibilityScaling
          style={styles.spinner}
        />
      )}
      <View style={[styles.row, loading && styles.row_loading]}>
        {leadingIcon && <Icon icon={leadingIcon} color={foreground} testID={`${testID}-leading-icon`} />}
        <Text type="body-md-bold" style={[styles.label, { color: foreground }]}>
          {children}
        </Text>
        {trailingIcon && <Icon icon={trailingIcon} color={foreground} testID={`${testID}-trailing-icon`} />}
      </View>
    </FacePressable>
  );
};
