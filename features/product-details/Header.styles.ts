import { createStylesConfig } from '@libs/design-system';

export const stylesConfig = createStylesConfig({
  row: {
    position: 'absolute',
    zIndex: 1,
    top: 0,
    left: 0,
    right: 0,
    flexDirection: 'row',
    justifyContent: 'space-between',
    padding: 'global.spacing.xs',
  },
  controls: { flexDirection: 'row' },
});
