/*
 * Styles shared by the ingredient list, its rows and their allergens. The facts shrink so that
 * long names wrap beside the picture, whose hidden overflow cuts the image to the rounded corners.
 */
import { createStylesConfig } from '@libs/design-system';

export const stylesConfig = createStylesConfig({
  list: { gap: 'global.spacing.sm2' },
  ingredient: { flexDirection: 'row', gap: 'global.spacing.sm1' },
  picture: { borderRadius: 'global.borderRadius.md', overflow: 'hidden', alignSelf: 'flex-start' },
  facts: { flexGrow: 1, flexShrink: 1, gap: 'global.spacing.xxs' },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 'global.spacing.xxs' },
  allergens: {
    fontSize: 'global.fontSize.body.bodyS',
    lineHeight: 'global.lineHeight.md1',
    color: 'alias.color.elevation.foreground.subtle',
  },
});
