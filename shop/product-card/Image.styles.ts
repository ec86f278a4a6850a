/*
 * Clips a picture to its frame and sets the opacity of a dimmed one.
 */
import { createStylesConfig } from '@libs/design-system';

export const stylesConfig = createStylesConfig({
  frame: { position: 'relative', overflow: 'hidden', width: '100%', maxWidth: '100%' },
  dimmed: { opacity: 'global.opacity.50' },
});
