import { createStylesConfig } from '@libs/design-system';

export const stylesConfig = createStylesConfig({
  content: { gap: 'global.spacing.sm2' },
  // Large texts stay clear of the drawer's close button.
  title: { textAlign: 'center', marginHorizontal: 'global.spacing.md2' },
  error: { color: 'alias.color.negative.foreground.default' },
});
