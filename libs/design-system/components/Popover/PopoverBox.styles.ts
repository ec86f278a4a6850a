import { createStylesConfig } from '../../theme/stylesConfig';

export const stylesConfig = createStylesConfig({
  box: {
    position: 'absolute',
    opacity: 'global.opacity.0',
    zIndex: 1,
    // Lets the box keep its width near the window's right edge, where the browser would squeeze it.
    marginRight: -300,
  },
  box_measured: { opacity: 'global.opacity.100' },
});
