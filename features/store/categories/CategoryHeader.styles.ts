import { createStylesConfig } from '@libs/design-system';

export const stylesConfig = createStylesConfig({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 'global.spacing.sm2',
    paddingHorizontal: 'global.spacing.sm2',
    paddingBottom: 'global.spacing.sm2',
  },
});
