import type { ColorToken } from '../../theme/VantileTheme';

export interface ButtonLook {
  variant: 'primary' | 'secondary' | 'tertiary';
  appearance: 'brand' | 'negative' | 'neutral';
}

/** The colour of labels and icons. A disabled primary button keeps its own. */
export const getForeground = (
  tokens: 'button' | 'iconButton',
  { variant, appearance }: ButtonLook,
  disabled: boolean,
): ColorToken =>
  disabled && variant !== 'primary'
    ? `components.${tokens}.color.${appearance}.${variant}.foreground.disabled`
    : `components.${tokens}.color.${appearance}.${variant}.foreground.default`;
