import { createStylesConfig } from '@libs/design-system';

export const BANNER_HEIGHT = 280;

export const stylesConfig = createStylesConfig({
  banner: { width: '100%', backgroundColor: 'global.color.white' },
  image: { width: '100%', height: BANNER_HEIGHT },
  gradient: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 150 },
  gradient_large: { height: BANNER_HEIGHT },
  overlay: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 'global.spacing.sm2',
    zIndex: 10,
    alignItems: 'center',
  },
  title: {
    color: 'global.color.white',
    textAlign: 'center',
    marginHorizontal: 'global.spacing.sm2',
    marginBottom: 'global.spacing.xs',
  },
});
