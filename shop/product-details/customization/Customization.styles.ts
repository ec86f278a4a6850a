/*
 * Lays out stacked sections, each with a headline row that can wrap for large texts and a carousel
 * of cards.
 */
import { createStylesConfig } from '@libs/design-system';

// The carousels reach the screen's edges; everything else keeps this margin.
const MARGIN = 'global.spacing.sm2';

/**
 * The carousel's negative margin and the cards' padding use the same token: changing only one
 * would move the first card out of line with the headline.
 */
export const stylesConfig = createStylesConfig({
  choices: { gap: 'global.spacing.md1' },
  section: { gap: 'global.spacing.sm1' },
  headline: { flexDirection: 'row', alignItems: 'baseline', gap: 'global.spacing.xs' },
  title: { flex: 1 },
  headline_largeText: { flexWrap: 'wrap' },
  title_largeText: { flexBasis: 'auto' },
  carousel: { marginHorizontal: ({ global }) => -global.spacing.sm2 },
  cards: { paddingHorizontal: MARGIN },
});
