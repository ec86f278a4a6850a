import { createStylesConfig } from '@libs/design-system';

export const stylesConfig = createStylesConfig({
  row: { flexDirection: 'row', alignItems: 'center', gap: 'global.spacing.sm1', minHeight: 84 },
  picture: { borderRadius: 'global.borderRadius.lg' },
  text: { flex: 1, gap: 'global.spacing.xxs' },
});
