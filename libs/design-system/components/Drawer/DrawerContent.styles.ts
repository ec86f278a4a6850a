/*
 * Gives a drawer's plain and scrolling content its background and padding, both taken from the
 * theme.
 */
import { createStylesConfig } from '../../theme/stylesConfig';
import { getStripHeight } from './stripHeight';

/**
 * In React Native `paddingTop` outranks `paddingVertical`, so the vertical token sets just the
 * lower edge of `contentContainer`.
 */
export const stylesConfig = createStylesConfig({
  contentContainer: {
    backgroundColor: 'components.drawer.color.background',
    paddingTop: getStripHeight,
    paddingVertical: 'components.drawer.spacing.mobile.paddingVertical',
    paddingHorizontal: 'components.drawer.spacing.mobile.paddingHorizontal',
  },
  scrollView: {
    backgroundColor: 'components.drawer.color.background',
    paddingTop: getStripHeight,
    paddingBottom: 'components.drawer.spacing.mobile.paddingVertical',
    paddingHorizontal: 'components.drawer.spacing.mobile.paddingHorizontal',
  },
});
