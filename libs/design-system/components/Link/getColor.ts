import type { ColorToken } from '../../theme/VantileTheme';

export type LinkAppearance = 'brand' | 'neutral-dark' | 'neutral-light';

/** Icons take token paths only: a literal colours the label alone. */
export type LinkColor = ColorToken | `#${string}`;

interface Props {
  appearance: LinkAppearance;
  color?: LinkColor;
  type: 'default' | 'pressed' | 'disabled';
}

/** Only links in the brand's colour can be given another one. */
export const getColor = ({ appearance, color, type }: Props): LinkColor => {
  if (appearance === 'neutral-dark') return `components.link.color.dark.foreground.${type}`;
  if (appearance === 'neutral-light') return `components.link.color.light.foreground.${type}`;
  return color || `components.link.color.brand.foreground.${type}`;
};
