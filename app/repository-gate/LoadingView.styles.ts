import { createStylesConfig } from '@libs/design-system';

export const stylesConfig = createStylesConfig({
  container: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'global.color.white',
  },
});
