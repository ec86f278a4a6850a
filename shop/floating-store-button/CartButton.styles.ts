import { createStylesConfig } from '@libs/design-system';

export const CART_ICON_CONTAINER = { HEIGHT: 40, WIDTH: 40 } as const;
/** What fits into the icon's box without touching what comes next. */
export const BADGE_SIZE = 16;

export const stylesConfig = createStylesConfig({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 'global.spacing.xxs',
    backgroundColor: 'alias.color.button.background.secondary.default',
    borderRadius: 'alias.borderRadius.button',
    borderWidth: 'alias.borderWidth.default',
    borderColor: 'alias.color.button.border.secondary.default',
  },
  button_fullWidth: { flex: 1, minHeight: 'global.spacing.lg1' },
  button_pressed: { opacity: 'global.opacity.50' },
  icon: {
    width: CART_ICON_CONTAINER.WIDTH,
    height: CART_ICON_CONTAINER.HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
  },
  // Grows away from the icon.
  badge: { position: 'absolute', left: 22, bottom: 22 },
  text: { flexShrink: 1, color: 'alias.color.button.foreground.secondary.default' },
});
