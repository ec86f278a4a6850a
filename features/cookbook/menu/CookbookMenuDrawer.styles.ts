import { createStylesConfig } from '@libs/design-system';
import { MAX_MENU_WIDTH, MIN_MENU_WIDTH } from './placeMenu';

export const stylesConfig = createStylesConfig({
  overlay: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
  menu: {
    position: 'absolute',
    minWidth: MIN_MENU_WIDTH,
    maxWidth: MAX_MENU_WIDTH,
    backgroundColor: 'alias.color.neutral.background.default',
    borderRadius: 'global.borderRadius.md',
    shadowColor: 'global.shadow.md.shadowColor',
    shadowOffset: 'global.shadow.md.shadowOffset',
    shadowOpacity: 'global.shadow.md.shadowOpacity',
    shadowRadius: 'global.shadow.md.shadowRadius',
    elevation: 'global.shadow.md.elevation',
  },
  entry: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 48,
    gap: 'global.spacing.sm1',
    paddingHorizontal: 'global.spacing.sm2',
    paddingVertical: 'global.spacing.xs',
  },
  entryText: { flex: 1 },
});
