import { createStylesConfig } from '@libs/design-system';

export const stylesConfig = createStylesConfig({
  section: { gap: 'global.spacing.xs' },
  expand: { alignSelf: 'flex-start' },
});
