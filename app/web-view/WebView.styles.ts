/*
 * Lays out a web view's container and the centred layer that covers it from edge to edge.
 */
import { createStylesConfig } from '@libs/design-system';

export const stylesConfig = createStylesConfig({
  container: { flex: 1 },
  cover: {
    position: 'absolute',
    top: 'global.spacing.none',
    right: 'global.spacing.none',
    bottom: 'global.spacing.none',
    left: 'global.spacing.none',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'alias.color.neutral.background.default',
  },
});
