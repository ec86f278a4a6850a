import { createStylesConfig } from '@libs/design-system';

export const stylesConfig = createStylesConfig({
  // Behind the system's status bar lies the week header's colour.
  screen: { flex: 1, backgroundColor: 'alias.color.brand.background.default' },
  widget: { marginBottom: 'global.spacing.xs' },
});
