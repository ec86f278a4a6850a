import { createStylesConfig } from '@libs/design-system';

/** Styles of the feed and of its cards. */
export const stylesConfig = createStylesConfig({
  flatListStyle: { flex: 1, backgroundColor: 'alias.color.neutral.background.default' },
  itemContainer: {
    paddingHorizontal: 'global.spacing.sm2',
    gap: 'global.spacing.sm2',
    backgroundColor: 'alias.color.neutral.background.default',
  },
  itemSeparator: { height: 48 },
  // Cancels the card's gap between this title and the strip below it.
  addonsCarouselHeader: { marginBottom: ({ global }) => -global.spacing.sm2 },
});
