import { createStylesConfig } from '@libs/design-system';

export const stylesConfig = createStylesConfig({
  row: { flexGrow: 0, backgroundColor: 'alias.color.elevation.background.base.default' },
  content: {
    alignItems: 'center',
    gap: 'global.spacing.xs',
    paddingHorizontal: 'global.spacing.sm2',
    paddingVertical: 'global.spacing.xs',
  },
  divider: { height: 28 },
});
