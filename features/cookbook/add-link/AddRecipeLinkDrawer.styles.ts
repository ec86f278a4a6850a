import { createStylesConfig } from '@libs/design-system';

export const stylesConfig = createStylesConfig({
  content: { gap: 'global.spacing.sm2' },
  title: { textAlign: 'center' },
  error: { color: 'alias.color.negative.foreground.default' },
});
