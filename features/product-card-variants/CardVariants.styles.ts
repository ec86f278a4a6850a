/*
 * Styles shared by the preview screen and the sections of its form. The strip of cards doesn't
 * grow, so the form gets the remaining height, and no card becomes wider than 372.
 */
import { createStylesConfig } from '@libs/design-system';

export const stylesConfig = createStylesConfig({
  screen: { flex: 1, backgroundColor: 'alias.color.neutral.background.lightest' },
  strip: { flexGrow: 0 },
  cards: { alignItems: 'flex-start', gap: 'global.spacing.sm2', padding: 'global.spacing.sm2' },
  card: { maxWidth: 372 },
  form: { flex: 1 },
  parameters: { gap: 'global.spacing.sm2', padding: 'global.spacing.sm2' },
  section: {
    gap: 'global.spacing.xs',
    alignItems: 'flex-start',
    paddingBottom: 'global.spacing.sm2',
    borderBottomWidth: 'global.borderWidth.xs',
    borderBottomColor: 'alias.color.neutral.border.default',
  },
  control: { alignSelf: 'stretch' },
});
