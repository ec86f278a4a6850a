import { createStylesConfigFor } from '../../theme/stylesConfig';
import type { ButtonLook } from '../Button/getForeground';

export interface IconButtonLook extends ButtonLook {
  size: 'lg' | 'sm';
  shape: 'circle' | 'square';
}

export const stylesConfig = ({ variant, appearance, size, shape }: IconButtonLook) =>
  createStylesConfigFor()({
    touchArea: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
    button: {
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: `components.iconButton.borderRadius.${shape}`,
      padding: `components.iconButton.spacing.${size}.padding`,
    },
    button_isPrimary: { backgroundColor: `components.iconButton.color.${appearance}.primary.background.default` },
    button_isSecondary: {
      borderColor: `components.iconButton.color.${appearance}.secondary.border.default`,
      borderWidth: 'components.iconButton.borderWidth.secondary.default',
    },
    button_pressed: { backgroundColor: `components.iconButton.color.${appearance}.${variant}.background.pressed` },
    button_isPrimary_disabled: {
      backgroundColor: `components.iconButton.color.${appearance}.primary.background.disabled`,
    },
    button_isSecondary_disabled: {
      borderColor: `components.iconButton.color.${appearance}.secondary.border.disabled`,
      borderWidth: 'components.iconButton.borderWidth.secondary.disabled',
    },
  });
