import { createStylesConfig } from '@libs/design-system';
import { Z_INDEXES } from '../CardFrame';

/** As wide as the card. */
export const LARGE_IMAGE = { height: 202 };

export const stylesConfig = createStylesConfig({
  container: {
    backgroundColor: 'alias.color.neutral.background.default',
    shadowColor: 'global.shadow.sm.shadowColor',
    shadowOffset: 'global.shadow.sm.shadowOffset',
    shadowOpacity: 'global.shadow.sm.shadowOpacity',
    shadowRadius: 'global.shadow.sm.shadowRadius',
    elevation: 'global.shadow.sm.elevation',
  },
  // Around the card, so that nothing in it moves.
  container_selected: {
    margin: ({ global }) => -global.borderWidth.xs,
    borderWidth: 'global.borderWidth.xs',
    borderColor: 'alias.color.neutral.border.darker',
  },
  image: { borderTopLeftRadius: 'global.borderRadius.md', borderTopRightRadius: 'global.borderRadius.md' },
  texts: { gap: 'global.spacing.xxs' },
  subscription: { borderTopLeftRadius: 'global.borderRadius.none', borderTopRightRadius: 'global.borderRadius.none' },
  favorite: { position: 'absolute', zIndex: Z_INDEXES.favorite, top: 'global.spacing.xs', left: 'global.spacing.xs' },
});
