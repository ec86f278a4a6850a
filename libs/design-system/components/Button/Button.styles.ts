/*
 * Builds the token paths and the layout of a button from its variant, appearance and size. Base
 * styles stand beside additions for single states, which the button passes on together with the
 * flags that switch them on. `fullWidth` is for the outer pressable and `face_fullWidth` for the
 * face inside it. While loading, the row turns transparent and the spinner, being absolute, lies
 * over it, so the button keeps the size its label gives it.
 */
import { createStylesConfigFor } from '../../theme/stylesConfig';
import type { ButtonLook } from './getForeground';

interface Props extends ButtonLook {
  size: 'lg' | 'sm';
}

/**
 * A negative secondary button, for example, takes its pressed background from
 * `components.button.color.negative.secondary.background.pressed`. At rest only the primary
 * variant has a background and only the secondary one a border.
 */
export const stylesConfig = ({ variant, appearance, size }: Props) =>
  createStylesConfigFor()({
    fullWidth: { flex: 1, alignSelf: 'stretch' },
    // Beside a button whose label takes more lines, both are as tall.
    face_fullWidth: { flexGrow: 1 },
    button: {
      alignItems: 'center',
      justifyContent: 'center',
      paddingVertical: `components.button.spacing.${size}.paddingVertical`,
      paddingHorizontal: `components.button.spacing.${size}.paddingHorizontal`,
      borderRadius: 'components.button.borderRadius.default',
    },
    button_isPrimary: { backgroundColor: `components.button.color.${appearance}.primary.background.default` },
    button_isSecondary: {
      borderColor: `components.button.color.${appearance}.secondary.border.default`,
      borderWidth: 'components.button.borderWidth.secondary.default',
    },
    button_pressed: { backgroundColor: `components.button.color.${appearance}.${variant}.background.pressed` },
    button_isPrimary_disabled: {
      backgroundColor: `components.button.color.${appearance}.primary.background.disabled`,
    },
    button_isSecondary_disabled: {
      borderColor: `components.button.color.${appearance}.secondary.border.disabled`,
      borderWidth: 'components.button.borderWidth.secondary.disabled',
    },
    button_loading: { backgroundColor: `components.button.color.${appearance}.${variant}.background.loading` },
    spinner: { position: 'absolute', alignSelf: 'center' },
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: 'components.button.spacing.gap',
    },
    row_loading: { opacity: 'global.opacity.0' },
    label: { flexShrink: 1, textAlign: 'center' },
  });
