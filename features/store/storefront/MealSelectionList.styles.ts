import { createStylesConfig } from '@libs/design-system';

export const stylesConfig = createStylesConfig({
  screen: { flex: 1, backgroundColor: 'global.color.white' },
  header: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    zIndex: 1,
    backgroundColor: 'global.color.white',
  },
  body: { flex: 1 },
});
