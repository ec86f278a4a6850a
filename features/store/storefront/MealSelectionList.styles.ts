import { createStylesConfig } from '@libs/design-system';

export const stylesConfig = createStylesConfig({
  // The header leaves through the upper edge.
  screen: { flex: 1, overflow: 'hidden', backgroundColor: 'global.color.white' },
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
