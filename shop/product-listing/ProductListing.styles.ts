import { createStylesConfig } from '@libs/design-system';

export const stylesConfig = createStylesConfig({
  content: { flexGrow: 1, paddingTop: 'global.spacing.sm2' },
});
