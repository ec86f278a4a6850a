/*
 * Styles for a row of tags that wraps onto further lines.
 */
import { createStylesConfig } from '@libs/design-system';

export const stylesConfig = createStylesConfig({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 'global.spacing.xs' },
});
