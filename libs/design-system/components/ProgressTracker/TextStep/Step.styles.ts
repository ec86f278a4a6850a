/*
 * Builds the style config of one step in the text variant, a bar with a title below, from the
 * step's width. Bar and title share that width, so they stay aligned, and colours and spacing are
 * theme paths.
 */
import { createStylesConfigFor } from '../../../theme/stylesConfig';

/**
 * The half line is a child of the bar, so its percentages refer to it: in a bar 90 wide it covers
 * 45, at the full height of 4. The label variants carry nothing but a colour, so changing state
 * doesn't shift the layout, apart from the text type that the step picks.
 */
export const stylesConfig = ({ width }: { width: number }) =>
  createStylesConfigFor()({
    container: {
      alignItems: 'center',
      justifyContent: 'flex-start',
      gap: 'components.progressTracker.spacing.text.mobile.step.gap',
      paddingVertical: 'components.progressTracker.spacing.text.mobile.step.paddingVertical',
      minHeight: 48,
    },
    line: {
      width,
      height: 4,
      backgroundColor: 'components.progressTracker.color.bar.incomplete',
      borderRadius: 'components.progressTracker.borderRadius.bar.mobile',
    },
    line_isCompleted: { backgroundColor: 'components.progressTracker.color.bar.complete' },
    halfLine: {
      width: '50%',
      height: '100%',
      backgroundColor: 'components.progressTracker.color.bar.complete',
      borderRadius: 'components.progressTracker.borderRadius.bar.mobile',
    },
    label: {
      width,
      textAlign: 'center',
      flexWrap: 'wrap',
      paddingHorizontal: 'components.progressTracker.spacing.text.mobile.step.paddingHorizontal',
    },
    label_isCompleted: { color: 'components.progressTracker.color.foreground.completed.default' },
    label_isCurrent: { color: 'components.progressTracker.color.foreground.current.default' },
    label_isNext: { color: 'components.progressTracker.color.foreground.next' },
    label_isCompletedPressed: { color: 'components.progressTracker.color.foreground.completed.pressed' },
    label_isCurrentPressed: { color: 'components.progressTracker.color.foreground.current.pressed' },
  });
