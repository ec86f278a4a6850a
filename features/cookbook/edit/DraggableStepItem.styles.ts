import { createStylesConfig } from '@libs/design-system';
import { ITEM_HEIGHT } from './stepDrag';

/** Points between two rows. */
export const STEP_GAP = 8;

/** Rows grow with the system's text size. Drags are measured in these heights: a step lands where it is dropped. */
export const getRowHeight = (scale: number) => ITEM_HEIGHT * scale - STEP_GAP;

export const stylesConfig = createStylesConfig({
  row: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    paddingTop: 'global.spacing.xs',
    borderRadius: 'global.borderRadius.md',
    backgroundColor: 'alias.color.neutral.background.default',
    shadowColor: 'global.shadow.md.shadowColor',
    shadowOffset: 'global.shadow.md.shadowOffset',
    shadowRadius: 'global.shadow.md.shadowRadius',
  },
  handle: { padding: 'global.spacing.sm1' },
  text: { flex: 1 },
});
