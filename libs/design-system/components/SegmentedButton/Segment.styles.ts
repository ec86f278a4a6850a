/*
 * Describes a segment in two layers: a container that secures the touch height, and inside it the
 * visible box with its borders, colours and text. The state and position entries are partial and
 * go over the plain `segment` and `text` entries. A disabled segment recolours only its top and
 * bottom borders, plus the right one if it is last, so its left line keeps the colour of the
 * layers beneath.
 */
import { createStylesConfigFor } from '../../theme/stylesConfig';

/**
 * Also the key into the spacing tokens, so a new size needs tokens of the same name.
 */
export type SegmentSize = 'sm' | 'lg';

/**
 * Gives the top, bottom and left borders the width of one state. The right border is left out on
 * purpose: it stays at none except on the last segment, and setting it here would draw a second
 * line between neighbours.
 */
const withLeftBorder = (state: 'default' | 'selected' | 'pressed' | 'disabled') => {
  const width = `components.segmentedButton.borderWidth.${state}` as const;
  return { borderTopWidth: width, borderBottomWidth: width, borderLeftWidth: width };
};

/**
 * Least height of the container, and the figure its padding is worked out from.
 */
const TOUCH_HEIGHT = 48;

// A segment's left border is the line to its neighbour; only the last one has a right border.
export const stylesConfig = ({ size }: { size: SegmentSize }) =>
  createStylesConfigFor()({
    // Fills the touch area above and below a box with one line of text. With more lines the box itself grows.
    container: {
      flex: 1,
      minHeight: TOUCH_HEIGHT,
      // A function, because the padding depends on several theme values together and no single
      // token holds it.
      paddingVertical: ({ components: { segmentedButton }, global }) => {
        const { borderWidth, spacing } = segmentedButton;
        // Padding and border count twice, for top and bottom. A line height of 24 with a padding
        // of 7 and a border of 1 would make a box of 24 + 2 * 8 = 40.
        const boxHeight = global.lineHeight.md2 + 2 * (spacing[size].paddingVertical + borderWidth.default);
        // That box of 40 would leave 4 above and 4 below. A box taller than the touch height would
        // give a negative result, so the padding stops at 0.
        return Math.max((TOUCH_HEIGHT - boxHeight) / 2, 0);
      },
    },
    segment: {
      flexGrow: 1,
      width: '100%',
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: 'components.segmentedButton.color.background.default',
      borderColor: 'components.segmentedButton.color.border.default',
      ...withLeftBorder('default'),
      borderRightWidth: 'global.borderWidth.none',
      borderRadius: 'components.segmentedButton.borderRadius.middle.allCorners',
      paddingHorizontal: `components.segmentedButton.spacing.${size}.paddingHorizontal`,
      paddingVertical: `components.segmentedButton.spacing.${size}.paddingVertical`,
    },
    segment_selected: {
      backgroundColor: 'components.segmentedButton.color.background.selected',
      borderColor: 'components.segmentedButton.color.border.selected',
      ...withLeftBorder('selected'),
    },
    segment_notSelectedPressed: {
      backgroundColor: 'components.segmentedButton.color.background.pressed',
      ...withLeftBorder('pressed'),
    },
    segment_disabled: {
      backgroundColor: 'components.segmentedButton.color.background.disabled',
      borderTopColor: 'components.segmentedButton.color.border.disabled',
      borderBottomColor: 'components.segmentedButton.color.border.disabled',
      ...withLeftBorder('disabled'),
    },
    segment_isFirst: {
      borderTopLeftRadius: 'components.segmentedButton.borderRadius.first.topLeft',
      borderTopRightRadius: 'components.segmentedButton.borderRadius.first.topRight',
      borderBottomRightRadius: 'components.segmentedButton.borderRadius.first.bottomRight',
      borderBottomLeftRadius: 'components.segmentedButton.borderRadius.first.bottomLeft',
    },
    segment_isLast: {
      borderTopLeftRadius: 'components.segmentedButton.borderRadius.last.topLeft',
      borderTopRightRadius: 'components.segmentedButton.borderRadius.last.topRight',
      borderBottomRightRadius: 'components.segmentedButton.borderRadius.last.bottomRight',
      borderBottomLeftRadius: 'components.segmentedButton.borderRadius.last.bottomLeft',
      borderRightWidth: 'components.segmentedButton.borderWidth.default',
    },
    segment_isLastDisabled: {
      borderRightWidth: 'components.segmentedButton.borderWidth.disabled',
      borderRightColor: 'components.segmentedButton.color.border.disabled',
    },
    text: { textAlign: 'center', color: 'components.segmentedButton.color.foreground.default' },
    text_selected: { color: 'components.segmentedButton.color.foreground.selected' },
    text_notSelectedPressed: { color: 'components.segmentedButton.color.foreground.pressed' },
    text_disabled: { color: 'components.segmentedButton.color.foreground.disabled' },
  });
