import { createStylesConfig } from '@libs/design-system';

export const stylesConfig = createStylesConfig({
  content: { gap: 'global.spacing.sm2', paddingBottom: 'global.spacing.sm2' },
  options: { flexDirection: 'row', flexWrap: 'wrap', gap: 'global.spacing.sm1' },
  footer: { padding: 'global.spacing.sm2', backgroundColor: 'components.drawer.color.background' },
  buttons: { flexDirection: 'row', gap: 'global.spacing.sm1' },
});
