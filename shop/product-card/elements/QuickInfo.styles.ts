import { createStylesConfig } from '@libs/design-system';

export const stylesConfig = createStylesConfig({
  row: { flexDirection: 'row', flexWrap: 'nowrap', alignItems: 'center', gap: 'global.spacing.sm1' },
  item: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: 'global.spacing.xxs' },
  icon: { maxWidth: 16, maxHeight: 16 },
  text: { flexShrink: 1 },
});
