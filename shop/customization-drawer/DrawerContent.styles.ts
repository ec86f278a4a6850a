import { createStylesConfig } from '@libs/design-system';

export const stylesConfig = createStylesConfig({
  // The margins of a screen: the cards are as wide as there.
  content: { paddingHorizontal: 'global.spacing.sm2' },
  column: { gap: 'global.spacing.sm2' },
});
