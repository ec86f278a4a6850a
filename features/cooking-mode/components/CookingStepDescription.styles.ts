import { createStylesConfig } from '@libs/design-system';

export const cookingStepDescriptionStylesConfig = createStylesConfig({
  list: { flex: 1, paddingHorizontal: 'global.spacing.sm2' },
  caption: { paddingVertical: 'global.spacing.sm1', backgroundColor: 'alias.color.elevation.base' },
  footer: { height: 'global.spacing.lg1' },
});

export const itemSeparatorComponentStylesConfig = createStylesConfig({
  gap: { marginVertical: 'global.spacing.xxs' },
});
