import type { StyleConfig } from '../../theme/stylesConfig';

type Edge = StyleConfig['top'];

/** The styles of `FloatingLabel` and `MeasuringLabel`, which all fields share but for their tokens. */
export const createLabelStyles = (padding: Edge, left: Edge, backgroundColor: StyleConfig['backgroundColor']) =>
  ({
    hiddenLabelForCalculation: {
      fontFamily: 'global.fontFamily.bodyBold',
      fontSize: 'global.fontSize.body.bodyXs',
      position: 'absolute',
      opacity: 'global.opacity.0',
    },
    // Ends where the frame ends, so that a long label is cut off there.
    labelLine: {
      position: 'absolute',
      top: padding,
      left,
      right: padding,
      flexDirection: 'row',
      pointerEvents: 'none',
    },
    label: {
      flexShrink: 1,
      fontFamily: 'global.fontFamily.bodyRegular',
      paddingHorizontal: 'global.spacing.xxs',
      backgroundColor,
    },
  }) as const satisfies Record<string, StyleConfig>;
