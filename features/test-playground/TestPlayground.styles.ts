import { createStylesConfig } from '@libs/design-system';

export const stylesConfig = createStylesConfig({
  screen: {
    flex: 1,
    justifyContent: 'center',
    gap: 'global.spacing.sm2',
    padding: 'global.spacing.md1',
    backgroundColor: 'global.color.white',
  },
  plans: { gap: 'global.spacing.sm1' },
  error: { color: 'alias.color.negative.foreground.default' },
});
