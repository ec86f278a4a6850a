/*
 * Dims a sold-out picture and places the label over its lower edge.
 */
import { createStylesConfig } from '@libs/design-system';

export const stylesConfig = createStylesConfig({
  soldOut: { opacity: 'global.opacity.50' },
  label: { position: 'absolute', left: 'global.spacing.sm2', bottom: ({ global }) => -global.spacing.xs },
});
