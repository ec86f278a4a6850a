/*
 * Lays out a price and its unit, stacked in a column or side by side in a wrapping row.
 */
import { createStylesConfig } from '@libs/design-system';

export const stylesConfig = createStylesConfig({
  column: { alignItems: 'flex-start' },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  amounts: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 'global.spacing.xxs' },
});
