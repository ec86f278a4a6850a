/*
 * Styles for a half-transparent round disc of 40 by 40, taken out of the layout to lie behind an
 * icon.
 */
import { createStylesConfig } from '@libs/design-system';

export const stylesConfig = createStylesConfig({
  disc: {
    position: 'absolute',
    top: 'global.spacing.xxs',
    left: 'global.spacing.xxs',
    width: 40,
    height: 40,
    borderRadius: 'global.borderRadius.circle',
    backgroundColor: 'alias.color.interactive.button.background.default',
    opacity: 'global.opacity.70',
  },
});
