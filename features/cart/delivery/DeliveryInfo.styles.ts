import { createStylesConfig } from '@libs/design-system';

export const stylesConfig = createStylesConfig({
  section: { gap: 'global.spacing.sm2' },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 'global.spacing.sm1',
    paddingHorizontal: 'global.spacing.sm1',
    paddingVertical: 'global.spacing.sm2',
    borderRadius: 'global.borderRadius.md',
    backgroundColor: 'alias.color.messages.background.info.subtle',
  },
  button_pressed: { opacity: 'alias.opacity.disabled' },
  texts: { flex: 1 },
});
