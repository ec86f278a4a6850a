import { createStylesConfig } from '@libs/design-system';

export const stylesConfig = createStylesConfig({
  container: { flex: 1, backgroundColor: 'alias.color.neutral.background.default' },
});
