import { createStylesConfig } from '@libs/design-system';

export const stylesConfig = createStylesConfig({
  container: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 'global.spacing.sm1',
    padding: 'global.spacing.md1',
  },
  text: { textAlign: 'center' },
  action: { minWidth: 200, marginTop: 'global.spacing.xs' },
});
