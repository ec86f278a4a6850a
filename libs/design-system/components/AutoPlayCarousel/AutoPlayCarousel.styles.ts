/*
 * Holds the carousel's layout styles, which need no props and so form a constant.
 */
import { createStylesConfig } from '../../theme/stylesConfig';

/**
 * The outer slots both have a flex of 1 and share the spare width equally, which keeps the centre
 * slot in the middle.
 */
export const stylesConfig = createStylesConfig({
  container: { gap: 'components.carousel.spacing.mobile.gap' },
  bottomControls: { paddingLeft: 'global.spacing.xxs', paddingRight: 'global.spacing.xxs' },
  controlsRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  leftSlot: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-start' },
  centerSlot: { flexGrow: 0 },
  centerSlotRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  rightSlot: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' },
  spacer16: { width: 16, height: 1 },
});
