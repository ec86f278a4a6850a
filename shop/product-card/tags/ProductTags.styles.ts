import { createStylesConfig } from '@libs/design-system';
import { MIN_TAG_WIDTH } from './fitSlots';

export const stylesConfig = createStylesConfig({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    overflow: 'hidden',
    marginBottom: 'global.spacing.sm1',
    gap: 'global.spacing.xxs',
  },
  row_large: { gap: 'global.spacing.xs' },
  whole: { flexShrink: 0 },
  squeezed: { flexShrink: 1, minWidth: MIN_TAG_WIDTH },
  // Nothing is drawn in it yet: out of the row, so that no gap follows it.
  empty: { position: 'absolute' },
});
