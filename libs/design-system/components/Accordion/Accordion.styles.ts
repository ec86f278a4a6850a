/*
 * Stretches a container to full width and clips what overflows.
 */
import { createStylesConfig } from '../../theme/stylesConfig';

export const stylesConfig = createStylesConfig({ container: { width: '100%', overflow: 'hidden' } });
