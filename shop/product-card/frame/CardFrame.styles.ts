import { createStylesConfig } from '@libs/design-system';

export const stylesConfig = createStylesConfig({
  frame: { minWidth: '100%', position: 'relative', borderRadius: 'global.borderRadius.md' },
  button: { minWidth: '100%' },
  button_pressed: { minWidth: '100%', opacity: 0.7 },
  hStack: { position: 'relative', flexDirection: 'row', justifyContent: 'flex-start', alignItems: 'flex-start' },
  vStack: { position: 'relative', flexDirection: 'column' },
  section: { position: 'relative', paddingHorizontal: 'global.spacing.sm2', paddingVertical: 'global.spacing.sm1' },
  section_flush: { position: 'relative' },
});
