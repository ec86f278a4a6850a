/*
 * Spacing, rounded corners and background of the promotion block, given as design tokens.
 */
import { createStylesConfig } from '@libs/design-system';

export const stylesConfig = createStylesConfig({
  section: {
    gap: 'global.spacing.sm1',
    padding: 'global.spacing.sm2',
    borderRadius: 'global.borderRadius.xl',
    backgroundColor: 'alias.color.elevation.background.level1.default',
  },
});
