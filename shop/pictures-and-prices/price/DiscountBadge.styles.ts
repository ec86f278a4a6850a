/*
 * Colors the discount badge: a light negative background with rounded corners, and negative
 * foreground for its text.
 */
import { createStylesConfig } from '@libs/design-system';

export const stylesConfig = createStylesConfig({
  badge: {
    backgroundColor: 'alias.color.negative.background.light',
    borderRadius: 'global.borderRadius.sm',
    paddingHorizontal: 'global.spacing.xxs',
  },
  text: { color: 'alias.color.negative.foreground.default' },
});
