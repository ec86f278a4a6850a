/*
 * Holds the measures and styles of a snap slide: a picture at the top, and a card that covers its
 * lower edge and fills the rest. The heights depend on the device, and the card's position is
 * derived from them.
 */
import { DeviceDimensionsUtils } from '@app/device/DeviceDimensionsUtils';
import { createStylesConfig } from '@libs/design-system';

/**
 * Exported because the skeleton needs the same height as a number to cover the picture exactly.
 */
export const PICTURE_HEIGHT = DeviceDimensionsUtils.getDeviceValue(350, 380, 450);
/**
 * How far the card reaches over the picture. With 380 and 52 the card starts at 328.
 */
const OVERLAP = DeviceDimensionsUtils.getDeviceValue(48, 52, 60);
const SNAP_ICON_SIZE = 69;
/**
 * Half of it lifts the badge, so at 32 it sits 16 above the card's edge and 16 below.
 */
const BADGE_HEIGHT = 32;

/**
 * The title asks for a basis of 160 in a wrapping row, so it moves below the icon where less room
 * is left beside it.
 */
export const stylesConfig = createStylesConfig({
  // Keeps the card's shadow off the next slide.
  slide: { flex: 1, overflow: 'hidden' },
  picture: { width: '100%', height: PICTURE_HEIGHT },
  loading: { opacity: 'global.opacity.0' },
  skeleton: { position: 'absolute', top: 0, left: 0, right: 0 },
  close: {
    position: 'absolute',
    right: 'global.spacing.sm2',
    borderRadius: 'global.borderRadius.circle',
    backgroundColor: 'global.color.white',
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.2)',
  },
  card: {
    position: 'absolute',
    top: PICTURE_HEIGHT - OVERLAP,
    left: 0,
    right: 0,
    bottom: 0,
    // Keeps long texts above the pagination dots.
    paddingBottom: 'global.spacing.lg3',
    borderTopLeftRadius: 'global.borderRadius.xxl',
    borderTopRightRadius: 'global.borderRadius.xxl',
    backgroundColor: 'alias.color.pageBackground.default',
    boxShadow: '0 -4px 16px rgba(0, 0, 0, 0.12)',
  },
  badge: {
    position: 'absolute',
    top: -BADGE_HEIGHT / 2,
    left: 'global.spacing.md1',
    minHeight: BADGE_HEIGHT,
    justifyContent: 'center',
    paddingHorizontal: 'global.spacing.sm2',
    borderRadius: 'global.borderRadius.pill',
    backgroundColor: 'alias.color.messages.background.error.strong',
  },
  badgeText: { color: 'global.color.white' },
  texts: {
    gap: 'global.spacing.sm2',
    paddingTop: 'global.spacing.md2',
    paddingHorizontal: 'global.spacing.md1',
  },
  heading: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 'global.spacing.sm2' },
  icon: { width: SNAP_ICON_SIZE, height: SNAP_ICON_SIZE },
  title: { flexGrow: 1, flexShrink: 1, flexBasis: 160 },
});
