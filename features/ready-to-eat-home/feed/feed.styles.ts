import { createStylesConfig } from '@libs/design-system';

/** What the feed and its cards share. */
export const stylesConfig = createStylesConfig({
  flatListStyle: { flex: 1, backgroundColor: 'alias.color.neutral.background.default' },
  itemContainer: {
    paddingHorizontal: 'global.spacing.sm2',
    gap: 'global.spacing.sm2',
    backgroundColor: 'alias.color.neutral.background.default',
  },
  itemSeparator: { height: 48 },
  // Takes back the card's gap between title and strip.
  addonsCarouselHeader: { marginBottom: ({ global }) => -global.spacing.sm2 },
});
