/*
 * Sets the full-width container and token-based gap for a row of text steps.
 */
import { createStylesConfig } from '../../../theme/stylesConfig';

export const stylesConfig = createStylesConfig({
  container: { width: '100%' },
  scrollView: { gap: 'components.progressTracker.spacing.text.mobile.group.gap' },
});
