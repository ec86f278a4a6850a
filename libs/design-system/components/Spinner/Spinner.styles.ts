/*
 * Centres the spinner's content and makes its circle as wide as it is high.
 */
import { createStylesConfigFor } from '../../theme/stylesConfig';

export const stylesConfig = ({ diameter }: { diameter: number }) =>
  createStylesConfigFor()({
    container: { alignItems: 'center', justifyContent: 'center' },
    circle: { width: diameter, height: diameter },
  });
