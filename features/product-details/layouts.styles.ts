/*
 * Spacing for a product layout: the padded content column, the title group and the lists.
 */
import { createStylesConfig } from '@libs/design-system';

export const stylesConfig = createStylesConfig({
  content: {
    gap: 'global.spacing.md1',
    paddingTop: 'global.spacing.md1',
    paddingHorizontal: 'global.spacing.sm2',
    paddingBottom: 'global.spacing.md2',
  },
  title: { gap: 'global.spacing.xxs' },
  lists: { gap: 'global.spacing.md1' },
});
