/*
 * Holds the measurements and styles that the cards of the carousels share. The widths exist twice,
 * once for the card and once with the gap added as the carousel's item width, so both must be
 * derived from the same constants to stay in step.
 */
import { createStylesConfig } from '@libs/design-system';

const VERTICAL_CARD_WIDTH = 174;
const RTE_VERTICAL_CARD_WIDTH = 140;
/**
 * Serves as the height of upright pictures, and as the width and least height of thumbnails and
 * the least height of horizontal cards.
 */
export const IMAGE_WIDTH = 120;
/** The margins to both sides of a carousel's only card. */
export const PADDING_OFFSET = 32;

const GAP = 16;

/**
 * 174 + 16 = 190 for each card in the carousel.
 */
export const VERTICAL_CARD_WIDTH_WITH_OFFSET = VERTICAL_CARD_WIDTH + GAP;
/**
 * 140 + 16 = 156. The small card derives its least height from this, 156 - 4 = 152, and its width
 * from the bare card, 140 - 4 = 136.
 */
export const RTE_VERTICAL_CARD_WIDTH_WITH_OFFSET = RTE_VERTICAL_CARD_WIDTH + GAP;

/**
 * Without "as const", overflow would widen to string and no longer fit the style type once spread
 * below.
 */
const picture = {
  overflow: 'hidden',
  backgroundColor: 'alias.color.elevation.background.level2.default',
} as const;

export const stylesConfig = createStylesConfig({
  card: { width: VERTICAL_CARD_WIDTH, minHeight: 220, flexGrow: 1, overflow: 'hidden' },
  card_small: {
    width: RTE_VERTICAL_CARD_WIDTH - 4,
    minHeight: RTE_VERTICAL_CARD_WIDTH_WITH_OFFSET - 4,
    flexGrow: 1,
    overflow: 'hidden',
  },
  card_horizontal: { flexDirection: 'row', minHeight: IMAGE_WIDTH, overflow: 'hidden' },
  card_ticked: { borderColor: 'alias.color.neutral.foreground.default' },
  picture: { ...picture, height: IMAGE_WIDTH },
  thumbnail: { ...picture, width: IMAGE_WIDTH, minHeight: IMAGE_WIDTH },
  text: { flexGrow: 1, justifyContent: 'space-between', padding: 'global.spacing.sm1', gap: 'global.spacing.xxs' },
  text_horizontal: {
    flex: 1,
    justifyContent: 'center',
    gap: 'global.spacing.xxs',
    paddingVertical: 'global.spacing.sm1',
    paddingLeft: 'global.spacing.sm1',
    paddingRight: 'global.spacing.lg2',
  },
  checkbox: { position: 'absolute', top: 0, right: 0 },
  checkbox_horizontal: { position: 'absolute', right: 'global.spacing.xs', top: 0, bottom: 0 },
  /** A card is as high as the highest of its row. */
  frame: { flexGrow: 1, alignSelf: 'flex-start' },
  disabled: { opacity: 'global.opacity.50' },
});
