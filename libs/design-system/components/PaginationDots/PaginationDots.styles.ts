import { createStylesConfigFor } from '../../theme/stylesConfig';
import type { DotSize } from './Dot.styles';

export const stylesConfig = ({ size }: { size: DotSize }) =>
  createStylesConfigFor()({
    container: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      alignSelf: 'center',
      paddingVertical: `components.paginationDots.spacing.${size}.paddingVertical`,
      paddingHorizontal: `components.paginationDots.spacing.${size}.paddingHorizontal`,
      gap: 'components.paginationDots.spacing.gap',
    },
  });
