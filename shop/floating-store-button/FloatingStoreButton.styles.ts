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
    // In most brands it is as white as the page that scrolls under it.
    shadowColor: 'global.shadow.md.shadowColor',
    shadowOffset: 'global.shadow.md.shadowOffset',
    shadowOpacity: 'global.shadow.md.shadowOpacity',
    shadowRadius: 'global.shadow.md.shadowRadius',
    elevation: 'global.shadow.md.elevation',
  },
  container_docked: {
    padding: 'global.spacing.sm2',
    backgroundColor: 'alias.color.elevation.background.level1.default',
  },
  primary: { flex: 1 },
});
