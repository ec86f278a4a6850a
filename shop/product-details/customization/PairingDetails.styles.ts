/*
 * Lays out a column of details whose header row puts a picture with cropped, rounded corners
 * beside a growing title.
 */
import { createStylesConfig } from '@libs/design-system';

export const stylesConfig = createStylesConfig({
  details: { gap: 'global.spacing.sm2' },
  header: { flexDirection: 'row', alignItems: 'center', gap: 'global.spacing.sm2' },
  picture: { borderRadius: 'global.borderRadius.lg', overflow: 'hidden' },
  title: { flex: 1, gap: 'global.spacing.xxs' },
});
