import { createStylesConfigFor } from '../../theme/stylesConfig';
import type { ColorToken } from '../../theme/VantileTheme';
import { type Alignment, ARROW_SIZE } from './placement';

interface Props {
  color: ColorToken;
  position: Alignment;
}

const INSET = 'global.spacing.sm2';

export const stylesConfig = ({ color, position }: Props) => {
  const alongX = { start: { left: INSET }, center: {}, end: { right: INSET } } as const;
  const alongY = { start: { top: INSET }, center: {}, end: { bottom: INSET } } as const;

  return createStylesConfigFor()({
    arrow: {
      position: 'absolute',
      width: 0,
      height: 0,
      borderWidth: ARROW_SIZE,
      borderTopColor: 'transparent',
      borderBottomColor: 'transparent',
      borderLeftColor: 'transparent',
      borderRightColor: 'transparent',
    },
    arrow_top: { borderTopColor: color, bottom: -2 * ARROW_SIZE, ...alongX[position] },
    arrow_bottom: { borderBottomColor: color, top: -2 * ARROW_SIZE, ...alongX[position] },
    arrow_left: { borderLeftColor: color, right: -2 * ARROW_SIZE, ...alongY[position] },
    arrow_right: { borderRightColor: color, left: -2 * ARROW_SIZE, ...alongY[position] },
  });
};
