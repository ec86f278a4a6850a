import { createStylesConfig } from '@libs/design-system';

export const stylesConfig = createStylesConfig({
  screen: { flex: 1, backgroundColor: 'alias.color.elevation.base' },
  scroll: { flex: 1, paddingHorizontal: 'global.spacing.sm2' },
  sections: { gap: 'global.spacing.md2', paddingTop: 'global.spacing.sm2', paddingBottom: 'global.spacing.lg1' },
});
