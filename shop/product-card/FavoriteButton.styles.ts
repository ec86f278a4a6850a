/*
 * Pins the button near its parent's bottom right corner, one layer up.
 */
import { createStylesConfig } from '@libs/design-system';

export const stylesConfig = createStylesConfig({
  button: { position: 'absolute', zIndex: 1, bottom: 'global.spacing.sm1', right: 'global.spacing.sm1' },
});
