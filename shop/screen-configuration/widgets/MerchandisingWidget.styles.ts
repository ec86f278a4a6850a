import { createStylesConfig } from '@libs/design-system';

export const stylesConfig = createStylesConfig({
  card: {
    marginHorizontal: 'global.spacing.sm1',
    backgroundColor: 'global.color.white',
    borderRadius: 'global.borderRadius.md',
    overflow: 'hidden',
  },
  image: { width: '100%', height: 200 },
  band: { padding: 'global.spacing.md1', backgroundColor: 'alias.color.brand.background.default' },
  title: { color: 'global.color.white', marginBottom: 'global.spacing.xxs' },
  row: { flexDirection: 'row', alignItems: 'center' },
  subtitle: { flex: 1, color: 'global.color.white', marginRight: 'global.spacing.md1' },
  arrow: {
    width: 38,
    height: 38,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'global.color.white',
    borderRadius: 'global.borderRadius.circle',
    shadowColor: 'global.shadow.sm.shadowColor',
    shadowOffset: 'global.shadow.sm.shadowOffset',
    shadowOpacity: 'global.shadow.sm.shadowOpacity',
    shadowRadius: 'global.shadow.sm.shadowRadius',
    elevation: 'global.shadow.sm.elevation',
  },
});
