import { createStylesConfig } from '@libs/design-system';

export const stylesConfig = createStylesConfig({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'flex-start',
    flexShrink: 1,
    columnGap: 'global.spacing.xxs',
  },
  icon: { marginTop: 2 },
  servings: { marginRight: 'global.spacing.xxs' },
});
