import { createStylesConfig } from '../../theme/stylesConfig';

export const stylesConfig = createStylesConfig({
  overlay: {
    position: 'absolute',
    top: 'global.spacing.none',
    bottom: 'global.spacing.none',
    left: 'global.spacing.none',
    right: 'global.spacing.none',
    flex: 1,
    backgroundColor: 'alias.color.neutral.screenOverlay',
  },
});
