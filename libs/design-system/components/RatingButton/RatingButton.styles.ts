/*
 * Lays out the stars and the reset button in a row.
 */
import { createStylesConfigFor } from '../../theme/stylesConfig';

const TOUCH_AREA = { width: 48, height: 48 };

/**
 * When `isInteractive` is false the spread adds nothing, so static stars take no touch area.
 */
export const stylesConfig = ({ isInteractive }: { isInteractive: boolean }) =>
  createStylesConfigFor()({
    container: { flexDirection: 'row', alignItems: 'center', gap: 'components.ratingButton.spacing.gap' },
    starContainer: { alignItems: 'center', justifyContent: 'center', ...(isInteractive && TOUCH_AREA) },
    resetContainer: { alignItems: 'center', justifyContent: 'center', ...TOUCH_AREA },
  });
