import { createStylesConfigFor } from '../../theme/stylesConfig';
import type { NumberToken } from '../../theme/VantileTheme';

export interface DividerLayout {
  variant: 'horizontal' | 'vertical';
  /** The space on both sides of the line. */
  spacing: NumberToken | number;
}

export const stylesConfig = ({ variant, spacing }: DividerLayout) =>
  createStylesConfigFor()({
    divider: {
      borderStyle: 'solid',
      borderColor: 'components.divider.color.border',
      ...(variant === 'horizontal'
        ? {
            borderTopWidth: 'components.divider.borderWidth.default',
            borderLeftWidth: 'global.borderWidth.none',
            width: '100%',
            height: 0,
            marginVertical: spacing,
            marginHorizontal: 'global.spacing.none',
          }
        : {
            borderTopWidth: 'global.borderWidth.none',
            borderLeftWidth: 'components.divider.borderWidth.default',
            width: 0,
            height: '100%',
            marginVertical: 'global.spacing.none',
            marginHorizontal: spacing,
          }),
    },
  });
