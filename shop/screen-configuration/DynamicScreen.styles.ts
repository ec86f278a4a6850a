import { createStylesConfig } from '@libs/design-system';

export const stylesConfig = createStylesConfig({
  screen: { flex: 1 },
  centred: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  fullPage: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 'global.spacing.md2' },
  inline: { padding: 'global.spacing.xs', borderRadius: 'alias.borderRadius.button' },
  errorTitle: { color: 'alias.color.negative.foreground.default' },
  text: { textAlign: 'center' },
});
