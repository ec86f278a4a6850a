/*
 * Styles for a table of nutrition values: rows with the name at one end and the amount at the
 * other, a thin line below each, and a small subdued disclaimer. Names shrink to leave room for
 * the amount.
 */
import { createStylesConfig } from '@libs/design-system';

export const stylesConfig = createStylesConfig({
  table: { gap: 'global.spacing.sm1' },
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: 'global.spacing.sm2',
    paddingVertical: 'global.spacing.xs',
    borderBottomWidth: 'global.borderWidth.xs',
    borderBottomColor: 'alias.color.elevation.border.divider.base',
  },
  name: { flexShrink: 1 },
  disclaimer: {
    color: 'alias.color.elevation.foreground.subtle',
    fontSize: 'global.fontSize.body.bodyS',
    lineHeight: 'global.lineHeight.md1',
  },
});
