import { createStylesConfig } from '@libs/design-system';

export const stylesConfig = createStylesConfig({
  row: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: 'global.spacing.xxs' },
  title: { flexShrink: 1 },
  title_centered: { textAlign: 'center' },
});
