import { createStylesConfig } from '@libs/design-system';
import { Z_INDEXES } from '../frame/zIndexes';

export const stylesConfig = createStylesConfig({
  label: { flexShrink: 1, minWidth: 0 },
  positioned: {
    flexShrink: 1,
    minWidth: 0,
    position: 'absolute',
    zIndex: Z_INDEXES.label,
    bottom: 'global.spacing.none',
    left: 'global.spacing.xs',
    maxWidth: '95%',
    backgroundColor: 'global.color.white',
    borderTopLeftRadius: 'global.borderRadius.sm',
    borderTopRightRadius: 'global.borderRadius.sm',
  },
});
