import { createStylesConfigFor } from '../../theme/stylesConfig';

export type DotSize = 'sm' | 'lg';

export const stylesConfig = ({ size }: { size: DotSize }) => {
  const diameter = size === 'sm' ? 8 : 16;

  return createStylesConfigFor()({
    dot: {
      backgroundColor: 'components.paginationDots.color.unselected.background',
      borderColor: 'components.paginationDots.color.unselected.border.default',
      borderRadius: 'global.borderRadius.circle',
      borderWidth: 'global.borderWidth.xs',
      width: diameter,
      height: diameter,
    },
    dot_active: {
      backgroundColor: 'components.paginationDots.color.selected.background.default',
      borderColor: 'components.paginationDots.color.selected.border.default',
    },
    dot_disabled: { borderColor: 'components.paginationDots.color.unselected.border.disabled' },
    dot_active_disabled: {
      backgroundColor: 'components.paginationDots.color.selected.background.disabled',
      borderColor: 'components.paginationDots.color.selected.border.default',
    },
  });
};
