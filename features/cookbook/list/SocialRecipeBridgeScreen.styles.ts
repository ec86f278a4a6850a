import { createStylesConfig } from '@libs/design-system';

export const stylesConfig = createStylesConfig({
  screen: { flex: 1, backgroundColor: 'alias.color.pageBackground.default' },
});
