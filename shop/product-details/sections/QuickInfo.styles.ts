/*
 * Styles for a wrapping row of facts, each with a subdued title above a line for icon and value.
 */
import { createStylesConfig } from '@libs/design-system';

export const stylesConfig = createStylesConfig({
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 'global.spacing.md1', rowGap: 'global.spacing.sm1' },
  item: { gap: 'global.spacing.xxs' },
  title: { color: 'alias.color.elevation.foreground.subtle' },
  value: { flexDirection: 'row', alignItems: 'center', gap: 'global.spacing.xxs' },
});
