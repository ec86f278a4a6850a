/*
 * Styles for the opt-in screen and for the notification it imitates, which take them from here
 * together.
 */
import { createStylesConfig } from '@libs/design-system';

/**
 * With flexGrow, short content fills the scroll view and is centred, while longer content can
 * still grow and scroll.
 */
export const stylesConfig = createStylesConfig({
  screen: { flex: 1, backgroundColor: 'alias.color.brand.background.default' },
  content: {
    flexGrow: 1,
    justifyContent: 'center',
    gap: 'global.spacing.md2',
    padding: 'global.spacing.sm2',
  },
  centred: { textAlign: 'center', color: 'alias.color.neutral.foreground.inverse' },
  notification: { gap: 'global.spacing.xxs', padding: 'global.spacing.sm2', width: '100%' },
  sender: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 'global.spacing.xs' },
  logo: { width: 16, height: 16 },
  age: { color: 'alias.color.neutral.foreground.dark' },
  explanation: { gap: 'global.spacing.sm1' },
  footer: { padding: 'global.spacing.sm2' },
});
