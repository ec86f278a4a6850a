/*
 * Styles that let a container grow into the free space and pin a back button over its top left
 * corner.
 */
import { createStylesConfig } from '@libs/design-system';

export const stylesConfig = createStylesConfig({
  container: { flexGrow: 1, backgroundColor: 'alias.color.pageBackground.alternative' },
  back: { position: 'absolute', zIndex: 1, top: 'global.spacing.xs', left: 'global.spacing.xs' },
});
