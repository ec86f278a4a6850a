import type { PressableProps, StyleProp, ViewStyle } from 'react-native';
import type { IconName } from '../../drawings/icons';
import { useVantileStyles } from '../../theme/useVantileStyles';
import type { ColorToken } from '../../theme/VantileTheme';
import { FacePressable } from '../Button/FacePressable';
import { getForeground } from '../Button/getForeground';
import { Icon } from '../Icon/Icon';
import { type IconButtonLook, stylesConfig } from './IconButton.styles';

interface Props extends Partial<IconButtonLook> {
  icon: IconName;
  altText?: string;
  /** Replaces the icon's colour. A disabled secondary or tertiary button takes `disabledColor` only. */
  color?: ColorToken;
  disabledColor?: ColorToken;
  onPress?: PressableProps['onPress'];
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  iconTestID?: string;
  accessibilityLabel?: string;
  accessibilityHint?: string;
}

export const IconButton = ({
  icon,
  altText,
  variant = 'primary',
  appearance = 'brand',
  size = 'lg',
  shape = 'circle',
  color,
  disabledColor,
  disabled = false,
  style,
  testID = 'icon-button',
  iconTestID,
  accessibilityLabel = altText,
  ...pressable
}: Props) => {
  const look = { variant, appearance, size, shape };
  const styles = useVantileStyles(stylesConfig(look), Object.values(look));
  const isPrimary = variant === 'primary';
  const isSecondary = variant === 'secondary';
  const override = disabled && !isPrimary ? disabledColor : color;

  return (
    <FacePressable
      {...pressable}
      testID={testID}
      disabled={disabled}
      style={[style, styles.touchArea]}
      accessibilityLabel={accessibilityLabel}
      face={{
        style: styles.button,
        isPrimary,
        isPrimaryStyle: styles.button_isPrimary,
        isSecondary,
        isSecondaryStyle: styles.button_isSecondary,
        pressedStyle: styles.button_pressed,
        isPrimaryDisabled: isPrimary && disabled,
        isPrimaryDisabledStyle: styles.button_isPrimary_disabled,
        isSecondaryDisabled: isSecondary && disabled,
        isSecondaryDisabledStyle: styles.button_isSecondary_disabled,
      }}
    >
      <Icon
        icon={icon}
        color={override ?? getForeground('iconButton', look, disabled)}
        altText={altText}
        testID={iconTestID ?? `${testID}-icon`}
      />
    </FacePressable>
  );
};
