import { createStylesConfig } from '@libs/design-system';

export const stylesConfig = createStylesConfig({
  section: { gap: 'global.spacing.xs' },
  row: { flexDirection: 'row', gap: 'global.spacing.xs' },
  names: { flexShrink: 1 },
  disclaimer: {
    fontSize: 'global.fontSize.body.bodyS',
    lineHeight: 'global.lineHeight.md1',
    color: 'alias.color.elevation.foreground.subtle',
  },
});
