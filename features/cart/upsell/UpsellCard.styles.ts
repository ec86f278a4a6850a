import { createStylesConfig } from '@libs/design-system';

export const UPSELL_CAROUSEL_WIDTH = 160;
export const UPSELL_CAROUSEL_HEIGHT = 260;
const UPSELL_CAROUSEL_THUMBNAIL_HEIGHT = 110;

export const stylesConfig = createStylesConfig({
  section: { gap: 'global.spacing.sm2' },
  header: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    gap: 'global.spacing.sm2',
  },
  header_largeText: { flexWrap: 'wrap' },
  // The carousel is as wide as the screen, past the margins of the cart around it.
  carousel: { marginHorizontal: ({ global }) => -global.spacing.sm2 },
  carouselContent: { paddingHorizontal: 'global.spacing.sm2' },
  card: {
    flexGrow: 1,
    minHeight: UPSELL_CAROUSEL_HEIGHT,
    justifyContent: 'space-between',
    overflow: 'hidden',
    borderRadius: 'global.borderRadius.md',
    backgroundColor: 'global.color.white',
  },
  card_pressed: { opacity: 'alias.opacity.disabled' },
  image: { width: '100%', height: UPSELL_CAROUSEL_THUMBNAIL_HEIGHT },
  texts: {
    gap: 'global.spacing.xxs',
    paddingHorizontal: 'global.spacing.xs',
    paddingVertical: 'global.spacing.sm1',
  },
  add: { alignSelf: 'flex-end', margin: 'global.spacing.xs' },
});
