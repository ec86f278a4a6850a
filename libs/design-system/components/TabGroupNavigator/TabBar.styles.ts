/*
 * Places the tab group at the bar's start, or stretches it.
 */
import { createStylesConfig } from '../../theme/stylesConfig';

export const stylesConfig = createStylesConfig({
  container: { alignItems: 'flex-start', width: '100%' },
  container_expanded: { alignItems: 'stretch' },
});
