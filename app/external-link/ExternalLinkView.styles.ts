import { createStylesConfig } from '@libs/design-system';

export const stylesConfig = createStylesConfig({
  container: { flex: 1, backgroundColor: 'global.color.black' },
  cancel: { alignSelf: 'flex-end', marginRight: 'global.spacing.sm2' },
});
