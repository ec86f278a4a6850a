import { createStylesConfig } from '@libs/design-system';
import { Z_INDEXES } from '../frame/zIndexes';

export const stylesConfig = createStylesConfig({
  // Over the corner of the picture, which the section's insets move in.
  favorite: {
    position: 'absolute',
    zIndex: Z_INDEXES.favorite,
    top: ({ global }) => global.spacing.sm1 + global.spacing.xs,
    left: ({ global }) => global.spacing.sm2 + global.spacing.xs,
  },
});
