import { createStylesConfig } from '@libs/design-system';

/** What the drawers about promo codes share. */
export const stylesConfig = createStylesConfig({
  content: { gap: 'global.spacing.sm2' },
  title: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 'global.spacing.xs' },
});
