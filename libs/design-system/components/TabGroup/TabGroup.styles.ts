import { createStylesConfig } from '../../theme/stylesConfig';

export const stylesConfig = createStylesConfig({
  container: { flexDirection: 'row' },
  // A scroll view takes all the room it can get, also downwards.
  row: { flexGrow: 0 },
  scrollview: { flexGrow: 1 },
  dividerContainer: { flexDirection: 'row', paddingVertical: 'global.spacing.sm1' },
});
