/*
 * Shapes a loading block: pale, rounded and clipped, so that the shimmer stretched to its four
 * edges stays inside the corners.
 */
import { createStylesConfig } from '@libs/design-system';

export const stylesConfig = createStylesConfig({
  block: {
    position: 'relative',
    overflow: 'hidden',
    backgroundColor: 'alias.color.neutral.background.lighter',
    borderRadius: 'global.borderRadius.md',
  },
  shimmer: {
    position: 'absolute',
    top: 'global.spacing.none',
    left: 'global.spacing.none',
    right: 'global.spacing.none',
    bottom: 'global.spacing.none',
  },
});
