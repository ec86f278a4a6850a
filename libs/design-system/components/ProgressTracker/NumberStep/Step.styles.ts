/*
 * Builds the style config of one numbered step from its width and the font scale. The sizes of the
 * disc, of the circle behind its checkmark and the offset of the line grow with the font scale, so
 * that they keep pace with the text, while colours, gaps and borders are named as theme paths. The
 * variants with a suffix hold only what differs from their base style and are laid over it by the
 * step, according to its state and whether it is pressed.
 */
import { createStylesConfigFor } from '../../../theme/stylesConfig';

export const stylesConfig = ({ width, fontScale }: { width: number; fontScale: number }) =>
  createStylesConfigFor()({
    container: {
      alignItems: 'center',
      justifyContent: 'flex-start',
      gap: 'components.progressTracker.spacing.number.step.gap',
      paddingVertical: 'components.progressTracker.spacing.number.step.padding',
      minHeight: 48,
    },
    row: { flexDirection: 'row', width },
    // Lowered to the middle of the disc.
    line: {
      flex: 1,
      height: 2,
      transform: [{ translateY: 7 * fontScale }],
      backgroundColor: 'components.progressTracker.color.bar.incomplete',
    },
    line_isCompleted: {
      backgroundColor: 'components.progressTracker.color.bar.complete',
      opacity: 'global.opacity.100',
    },
    line_hidden: { opacity: 'global.opacity.0' },
    numberContainer: {
      width: 16 * fontScale,
      height: 16 * fontScale,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 'components.progressTracker.borderRadius.number',
      borderWidth: 'components.progressTracker.borderWidth.number',
    },
    numberContainer_isCompleted: {
      backgroundColor: 'components.progressTracker.color.number.foreground.completed.default',
      borderColor: 'components.progressTracker.color.number.border.completed.default',
    },
    numberContainer_isCurrent: {
      backgroundColor: 'components.progressTracker.color.number.background.current.default',
      borderWidth: 'components.progressTracker.borderWidth.number',
      borderColor: 'components.progressTracker.color.number.border.current.default',
    },
    numberContainer_isNext: {
      backgroundColor: 'components.progressTracker.color.number.background.next',
      borderWidth: 'components.progressTracker.borderWidth.number',
      borderColor: 'components.progressTracker.color.number.border.next',
    },
    numberContainer_isCompletedPressed: {
      backgroundColor: 'components.progressTracker.color.number.foreground.completed.pressed',
    },
    numberContainer_isCurrentPressed: {
      backgroundColor: 'components.progressTracker.color.number.background.current.pressed',
      borderColor: 'components.progressTracker.color.number.border.current.pressed',
    },
    iconContainer: {
      width: 12 * fontScale,
      height: 12 * fontScale,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 'components.progressTracker.borderRadius.number',
      backgroundColor: 'components.progressTracker.color.number.background.completed.default',
    },
    iconContainer_pressed: {
      backgroundColor: 'components.progressTracker.color.number.background.completed.pressed',
    },
    label: {
      width,
      textAlign: 'center',
      flexWrap: 'wrap',
      marginHorizontal: 'components.progressTracker.spacing.number.step.padding',
    },
    text_isCompleted: { color: 'components.progressTracker.color.number.foreground.completed.default' },
    text_isCurrent: { color: 'components.progressTracker.color.number.foreground.current.default' },
    text_isNext: { color: 'components.progressTracker.color.number.foreground.next' },
    text_isCompletedPressed: { color: 'components.progressTracker.color.number.foreground.completed.pressed' },
    text_isCurrentPressed: { color: 'components.progressTracker.color.number.foreground.current.pressed' },
  });
