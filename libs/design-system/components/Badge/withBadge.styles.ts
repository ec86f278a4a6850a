import { createStylesConfig } from '../../theme/stylesConfig';

export const stylesConfig = createStylesConfig({
  container: { flexDirection: 'row', justifyContent: 'flex-start' },
  // Laid out but not seen until its size, and so its place, is known.
  badgeContainer: { position: 'absolute', alignSelf: 'center', opacity: 'global.opacity.0' },
});
