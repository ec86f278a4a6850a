/*
 * Takes the container's gap from the carousel's mobile spacing token.
 */
import { createStylesConfig } from '../../theme/stylesConfig';

export const stylesConfig = createStylesConfig({
  container: { gap: 'components.carousel.spacing.mobile.gap' },
});
