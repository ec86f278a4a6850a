import { createStylesConfig } from '@libs/design-system';

export const stylesConfig = createStylesConfig({
  content: { alignItems: 'center', gap: 'global.spacing.sm2' },
  picture: { width: 240, height: 180 },
  text: { textAlign: 'center' },
  ornament: {
    width: 40,
    height: 4,
    borderRadius: 'global.borderRadius.pill',
    backgroundColor: 'components.drawer.color.handle',
  },
});
