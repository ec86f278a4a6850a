import { createStylesConfig } from '@libs/design-system';

export const stylesConfig = createStylesConfig({
  row: {
    flexDirection: 'row',
    // Large texts take a second row rather than lose their ends.
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: 'global.spacing.sm1',
    rowGap: 'global.spacing.xxs',
  },
  item: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: 'global.spacing.xxs' },
  icon: { maxWidth: 16, maxHeight: 16 },
  text: { flexShrink: 1 },
});
