/*
 * Holds the styles that the edit form shares with its text fields, its two lists and its save bar.
 */
import { createStylesConfig } from '@libs/design-system';
import { STEP_GAP } from './DraggableStepItem.styles';

/**
 * The gap in `steps` has to be `STEP_GAP`, because `getRowHeight` takes that much off each row:
 * together they make up one `ITEM_HEIGHT` at normal text size. The save bar lies over the form and
 * takes no room from it. Name and quantity share the free width 2 to 1.
 */
export const stylesConfig = createStylesConfig({
  screen: { flex: 1, backgroundColor: 'alias.color.pageBackground.default' },
  picture: { width: '100%', aspectRatio: 16 / 9 },
  body: { padding: 'global.spacing.sm2', gap: 'global.spacing.md1' },
  section: { gap: 'global.spacing.xs' },
  steps: { gap: STEP_GAP },
  /** Lets the last rows scroll clear of the save bar. */
  end: { height: 100 },
  saveBar: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    padding: 'global.spacing.sm2',
    backgroundColor: 'alias.color.neutral.background.default',
    shadowColor: 'global.shadow.md.shadowColor',
    shadowOffset: 'global.shadow.md.shadowOffset',
    shadowOpacity: 'global.shadow.md.shadowOpacity',
    shadowRadius: 'global.shadow.md.shadowRadius',
    elevation: 'global.shadow.md.elevation',
  },
  ingredient: { flexDirection: 'row', alignItems: 'flex-start', gap: 'global.spacing.xs' },
  ingredientName: { flex: 2 },
  ingredientQuantity: { flex: 1 },
});
