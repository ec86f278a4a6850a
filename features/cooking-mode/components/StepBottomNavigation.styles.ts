import { createStylesConfig } from '@libs/design-system';

export const stylesConfig = createStylesConfig({
  /** Half above the bar's edge and half below, however large its text. */
  transcript: {
    position: 'absolute',
    left: 0,
    right: 0,
    top: 0,
    transform: [{ translateY: '-50%' }],
    zIndex: 10,
    alignItems: 'center',
  },
  badge: {
    paddingVertical: 'global.spacing.xxs',
    paddingHorizontal: 'global.spacing.sm1',
    borderRadius: 24,
    backgroundColor: 'global.color.tovalo.brandMediumGreen.100',
  },
  badgeText: { color: 'global.color.tovalo.brandMediumGreen.900' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: 'global.spacing.sm2',
    paddingHorizontal: 'global.spacing.md1',
    backgroundColor: 'alias.color.elevation.base',
  },
  button: { alignItems: 'center', justifyContent: 'center', width: 48, height: 48 },
  button_disabled: { opacity: 'alias.opacity.disabled' },
  mic: { borderRadius: 24, backgroundColor: 'alias.color.elevation.level2' },
  mic_active: { backgroundColor: 'alias.color.neutral.foreground.default' },
});
