import { createStylesConfig } from '../../theme/stylesConfig';
import type { VantileTheme } from '../../theme/VantileTheme';

const GRABBER_HEIGHT = 6;

/** The strip with the grabber lies over the top of the content, which starts below it and scrolls under it. */
export const getStripHeight = ({ components }: VantileTheme) => {
  const { paddingVertical, gap } = components.drawer.spacing.mobile;
  return paddingVertical + GRABBER_HEIGHT + gap;
};

export const stylesConfig = createStylesConfig({
  drawer: { backgroundColor: 'components.drawer.color.background' },
  topContainer: {
    position: 'absolute',
    zIndex: 999,
    width: '100%',
    height: getStripHeight,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'components.drawer.color.background',
  },
  grabberContainer: { marginTop: 'global.spacing.xxs', padding: 'global.spacing.sm1' },
  grabber: {
    width: 40,
    height: GRABBER_HEIGHT,
    backgroundColor: 'components.drawer.color.handle',
    borderRadius: 'components.drawer.borderRadius.handle',
    alignSelf: 'center',
  },
  closeButton: {
    position: 'absolute',
    alignSelf: 'flex-end',
    zIndex: 999,
    top: 'components.drawer.spacing.closeButton.top',
    right: 'components.drawer.spacing.closeButton.right',
  },
});
