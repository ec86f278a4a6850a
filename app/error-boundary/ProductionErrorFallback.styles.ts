import { createStylesConfig } from '@libs/design-system';

export const stylesConfig = createStylesConfig({
  container: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 'global.spacing.sm2',
    padding: 'global.spacing.md1',
    backgroundColor: 'global.color.white',
  },
  image: { height: 164, width: '100%' },
  text: { textAlign: 'center' },
});
