import { createStylesConfig } from '@libs/design-system';

export const stylesConfig = createStylesConfig({
  container: {
    flexDirection: 'row',
    alignItems: 'stretch',
    gap: 'global.spacing.xs',
    padding: 'global.spacing.xs',
  },
  container_floating: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    margin: 'global.spacing.xs',
    borderRadius: 'alias.borderRadius.card',
    backgroundColor: 'alias.color.elevation.background.level2.default',
  },
  container_docked: {
    padding: 'global.spacing.sm2',
    backgroundColor: 'alias.color.elevation.background.level1.default',
  },
  primary: { flex: 1 },
});
