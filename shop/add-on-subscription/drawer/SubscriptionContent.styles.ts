import { createStylesConfig } from '@libs/design-system';

export const stylesConfig = createStylesConfig({
  state: { minHeight: 600, alignItems: 'center', justifyContent: 'center' },
  content: { gap: 'global.spacing.md1', paddingBottom: 'global.spacing.md1' },
  buttons: { width: '100%', gap: 'global.spacing.sm1' },
  subtotal: { flexDirection: 'row', alignItems: 'center', gap: 'global.spacing.sm1' },
  subtotalLabel: { flex: 1, color: 'alias.color.neutral.foreground.dark' },
});
