/*
 * Sets the old and the new price in a wrapping row, with a negative color for a discounted one.
 */
import { createStylesConfig } from '@libs/design-system';

export const stylesConfig = createStylesConfig({
  container: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 'global.spacing.xxs' },
  light: { color: 'alias.color.neutral.foreground.dark' },
  discounted: { color: 'alias.color.negative.foreground.default' },
});
