/*
 * Builds the link's row and label styles from three colours; the pressed and disabled entries hold
 * a colour alone, to be laid over the resting text style.
 */
import { createStylesConfigFor } from '../../theme/stylesConfig';
import type { LinkColor } from './getColor';

export const stylesConfig = (colors: Record<'default' | 'pressed' | 'disabled', LinkColor>) =>
  createStylesConfigFor()({
    linkContainer: {
      flexDirection: 'row',
      alignItems: 'center',
      padding: 'components.link.spacing.padding',
      gap: 'components.link.spacing.gap',
    },
    text: { color: colors.default, flexShrink: 1 },
    text_pressed: { color: colors.pressed },
    text_disabled: { color: colors.disabled },
  });
