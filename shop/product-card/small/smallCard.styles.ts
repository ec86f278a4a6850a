/*
 * Sets the sizes, spacing and colours for the parts of a card, mostly as design token paths and in
 * a few places as plain numbers.
 */
import { createStylesConfig } from '@libs/design-system';
import { Z_INDEXES } from '../CardFrame';

/**
 * Both sides are equal, so the picture is square. These are plain layout units, not token paths.
 */
export const SMALL_IMAGE = { width: 140, height: 140 };

/**
 * The stepper is pinned on both sides, so its width follows from its parent's: in a box 140 wide
 * it spans 140 - 10 - 10 = 120, with its content at the right end. It shares the favorite's
 * z-index, so that value ranks neither above the other.
 */
export const stylesConfig = createStylesConfig({
  container: { backgroundColor: 'alias.color.elevation.background.base.default' },
  container_selected: { backgroundColor: 'alias.color.elevation.background.level1.default' },
  row: { gap: 'global.spacing.sm1' },
  column: { gap: 'global.spacing.md1', alignItems: 'flex-start' },
  imageBox: { position: 'relative' },
  image: { borderRadius: 'global.borderRadius.lg' },
  favorite: { position: 'absolute', zIndex: Z_INDEXES.favorite, top: 'global.spacing.xs', left: 'global.spacing.xs' },
  stepper: {
    position: 'absolute',
    zIndex: Z_INDEXES.favorite,
    bottom: 'global.spacing.xs',
    left: 10,
    right: 10,
    alignItems: 'flex-end',
  },
  opener: { flex: 1 },
  opener_below: { width: '100%' },
  texts: { gap: 'global.spacing.xxs' },
  texts_below: { gap: 'global.spacing.xs' },
  marks: { alignItems: 'center', gap: 'global.spacing.xxs' },
  marks_below: { width: '100%', marginBottom: 'global.spacing.sm1' },
  nudge: { flexGrow: 0, flexShrink: 0, maxWidth: 150, marginLeft: 'auto', alignItems: 'flex-end' },
  nudge_below: { flexGrow: 0, flexShrink: 0, maxWidth: 150 },
  tags: { paddingVertical: 'global.spacing.xxs' },
});
