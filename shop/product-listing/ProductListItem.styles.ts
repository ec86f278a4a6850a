import { createStylesConfig } from '@libs/design-system';

export const stylesConfig = createStylesConfig({
  large: { marginHorizontal: 'global.spacing.sm2', marginBottom: 'global.spacing.sm2' },
  small: { marginHorizontal: 'global.spacing.xs', marginBottom: 'global.spacing.xs' },
  /** Sets the first product that is not in the box apart from those that are. */
  afterSelected: { paddingTop: 'global.spacing.md1' },
});
