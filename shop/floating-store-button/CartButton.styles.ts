import { createStylesConfig } from '@libs/design-system';

export const CART_ICON_CONTAINER = { HEIGHT: 40, WIDTH: 40 } as const;
/** The widest badge that stays within the icon's box. */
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
  // A wide badge grows to the right, away from the icon.
  badge: { position: 'absolute', left: 22, bottom: 22 },
  text: { flexShrink: 1, color: 'alias.color.button.foreground.secondary.default' },
});
