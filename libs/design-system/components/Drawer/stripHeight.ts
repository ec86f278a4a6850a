import type { VantileTheme } from '../../theme/VantileTheme';

export const GRABBER_HEIGHT = 6;

/** The strip with the grabber lies over the top of the content, which starts below it and scrolls under it. */
export const getStripHeight = ({ components }: VantileTheme) => {
  const { paddingVertical, gap } = components.drawer.spacing.mobile;
  return paddingVertical + GRABBER_HEIGHT + gap;
};
